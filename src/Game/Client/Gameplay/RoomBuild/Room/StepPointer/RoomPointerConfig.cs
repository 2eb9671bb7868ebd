namespace Client.Gameplay.RoomBuild.Room.StepPointer;

public sealed record RoomPointerConfig
{
    /// <summary>The pointer's template.</summary>
    public string PointerViewName { get; init; } = "room_pointer_cross";

    public float HideDurationSec { get; init; } = 0.24f;
    public float AppearDurationSec { get; init; } = 0.4f;
}
