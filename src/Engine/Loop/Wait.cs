namespace Engine;

/// <summary>What a routine can yield to wait for more than the next frame.</summary>
public sealed class Wait
{
    /// <summary>Until everything of this frame has moved, before it is drawn.</summary>
    public static readonly Wait EndOfFrame = new() { IsEndOfFrame = true };

    public static Wait Seconds(float scaledSeconds) => new() { Length = scaledSeconds };

    internal bool IsEndOfFrame { get; private init; }
    internal float Length { get; private init; }
}
