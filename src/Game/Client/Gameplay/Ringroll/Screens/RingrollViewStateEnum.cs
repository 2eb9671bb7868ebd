namespace Client.Gameplay.Ringroll.Screens;

/// <summary>What the board's screen shows. Passed by name.</summary>
public enum RingrollViewStateEnum
{
    jail = 2,
    idle = 4,
    catapult = 8,
}
