namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public enum HiddenPrizeCooldownStateEnum
{
    /// <summary>Only finished rooms hide a prize.</summary>
    NotAvailable = 0,

    ReadyToStart = 1,
    Counting = 2,
    Finished = 3,
}
