namespace Client.Gameplay.Merge2;

public enum M2ContentDiscoverStateEnum
{
    NotDiscovered = 0,
    ReadyToGetRewards = 1,
    Idle = 2,
}
