namespace Client.Gameplay.Ringroll.States;

public enum RingrollStateEnum
{
    Uninited = 0,
    Init = 1,

    /// <summary>A roll may begin.</summary>
    Idle = 10,

    Sandwich = 30,
}

public enum RingrollCommandEnum
{
    Init = 0,
    Start = 1,
    Disable = 2,
}
