namespace Core.GameTime;

public interface IFrameTickEvents
{
    /// <summary>Once a frame, with the frame's seconds.</summary>
    event Action<float> FrameTick;

    /// <summary>After everything has moved in this frame, with the frame's seconds.</summary>
    event Action<float> LateUpdateTick;
}
