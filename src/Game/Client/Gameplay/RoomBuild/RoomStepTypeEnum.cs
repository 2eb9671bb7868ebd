namespace Client.Gameplay.RoomBuild;

public enum RoomStepTypeEnum
{
    NONE = 0,

    /// <summary>Paid in gold.</summary>
    BUILD = 1,

    /// <summary>Clears what is in the way of further steps; paid in keys.</summary>
    UNBLOCK = 2,
}
