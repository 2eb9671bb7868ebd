namespace Core.GameTime;

public interface ITickable
{
    /// <summary>With the seconds since the previous one.</summary>
    event Action<float> IntervalTick;
}
