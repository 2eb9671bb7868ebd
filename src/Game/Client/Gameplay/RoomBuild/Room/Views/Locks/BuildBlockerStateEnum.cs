using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Views.Locks;

public enum BuildBlockerStateEnum
{
    None = 0,

    /// <summary>The next one to open, or open already.</summary>
    Active = 1,

    /// <summary>Others have to be opened first.</summary>
    Frozen = 2,
}

/// <summary>States of a lock's animator.</summary>
[JsonByName]
public enum LockAnimationNameEnum
{
    UnlockEnter = 0,
    UnlockIdle = 1,
    LockIdle = 2,
}
