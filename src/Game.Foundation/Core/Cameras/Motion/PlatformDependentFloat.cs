namespace Core.Cameras.Motion;

public sealed record PlatformDependentFloat(float ValueIos, float ValueAndroid, float ValueOther)
{
    /// <summary>With a mouse the third one counts: a turn of the wheel is another thing than two fingers.</summary>
    public float Value => OperatingSystem.IsIOS() ? ValueIos : OperatingSystem.IsAndroid() ? ValueAndroid : ValueOther;
}
