namespace Core.UI.Motion;

/// <summary>Brings something in and takes it away.</summary>
public abstract class TweenComponent : Component
{
    /// <param name="isOn">In or away.</param>
    /// <param name="before">Run at once.</param>
    /// <param name="after">Run when it is there; never, when another switch comes before.</param>
    /// <param name="duration">Seconds.</param>
    public abstract void Switch(bool isOn, Action before, Action after, float duration);
}
