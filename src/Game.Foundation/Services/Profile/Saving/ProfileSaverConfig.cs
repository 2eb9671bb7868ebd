namespace Services.Profile.Saving;

public sealed class ProfileSaverConfig(float autosaveIntervalSec)
{
    public ProfileSaverConfig() : this(60) { }

    public float AutosaveIntervalSec { get; } = autosaveIntervalSec;
}
