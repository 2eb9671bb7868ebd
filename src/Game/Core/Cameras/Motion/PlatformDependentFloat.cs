namespace Core.Cameras.Motion;

public sealed record PlatformDependentFloat(float ValueIos, float ValueAndroid, float ValueOther)
{
    /// <summary>The desktop plays with the values that were tuned for touch, as the game is laid out for a phone.</summary>
    public float Value => ValueAndroid;
}
