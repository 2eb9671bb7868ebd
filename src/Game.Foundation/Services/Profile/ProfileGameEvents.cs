namespace Services.Profile;

public static class ProfileGameEvents
{
    /// <summary>Fire it to have the profile saved.</summary>
    public sealed class SaveProfileEvent(SaveProfileLocationEnum saveLocation) : GameEvent
    {
        public SaveProfileLocationEnum SaveLocation => saveLocation;
    }

    /// <summary>The player has gone to another room.</summary>
    public sealed class GlobalProgressLevelChangedEvent : GameEvent;
}
