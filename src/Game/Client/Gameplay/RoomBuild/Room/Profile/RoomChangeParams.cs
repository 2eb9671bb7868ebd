namespace Client.Gameplay.RoomBuild.Room.Profile;

/// <summary>One change of room.</summary>
/// <param name="PreviousRoomIndex">−1 when the game starts.</param>
/// <param name="NextRoomIndex">The index of the room entered.</param>
/// <param name="ExitRoomId">The room left; none when the game starts.</param>
/// <param name="NextRoomId">The room entered.</param>
/// <param name="Callback">What <see cref="InvokeCallback"/> runs.</param>
public readonly record struct RoomChangeParams(
    int PreviousRoomIndex, int NextRoomIndex, RoomIdEnum ExitRoomId, RoomIdEnum NextRoomId, Action? Callback = null)
{
    public void InvokeCallback() => Callback?.Invoke();
}
