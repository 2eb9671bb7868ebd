namespace Client.Gameplay.RoomBuild;

/// <summary>The parts of a change of room, each a command of its own.</summary>
public enum RoomSwitchStepEnum
{
    PreCheck = 0,
    ExitPrevRoom = 1,
    EnterNextRoom = 2,
    PostCheck = 3,
}
