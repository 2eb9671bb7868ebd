namespace Core.Audio;

/// <summary>Who mutes a channel. It sounds only while nobody does. Stored, so the numbers stay.</summary>
[Flags]
public enum AudioStateSetByEnum
{
    None = 1,
    BySettings = 2,
    ByAppFocusOff = 4,
}
