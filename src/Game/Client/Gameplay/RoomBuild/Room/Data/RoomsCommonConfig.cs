using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>Configuration keys of the rooms.</summary>
public enum RoomProjectConfigKeyEnum
{
    Economy_RoomPrices = 0,
    Economy_RoomParametricPrices = 1,
    Economy_RoomRewards = 2,
    Economy_RoomsStepRewards = 3,
    RoomPointer = 4,
    Rooms = 5,
    RoomsOrder = 6,
    RoomsCommonConfig = 7,
    RoomBuildCamControlParams = 8,
    RoomBuildCamMoveParams = 9,
    RoomBuildCamRotationParams = 10,
    RoomBuildCamZoomParams = 11,

    /// <summary>Nothing reads it.</summary>
    RoomLockAnimZoomParams = 12,

    /// <summary>Nothing reads it.</summary>
    RoomLockAnimMoveParams = 13,

    NextRoomButtonAttention = 14,
    PrevRoomButtonAttention = 15,
}

/// <param name="RoomSwitchWaitingTime">Seconds from the start of a change of room until the next change is accepted.</param>
public sealed record RoomsCommonConfig(float RoomSwitchWaitingTime);

/// <summary>Reserved: rewards of steps stand in the presets of the rooms.</summary>
public sealed record RoomStepsConfig;

/// <summary>Reserved too: rewards by the number of the step.</summary>
public sealed record RoomStepRewardConfig
{
    public Dictionary<int, RewardEntity[]> StepRewards { get; init; } = [];
}

/// <summary>The way through the rooms. It begins with the room "none", where a new player comes from.</summary>
public sealed record RoomsOrderConfig
{
    RoomIdEnum[]? _rooms;

    /// <summary>Names of <see cref="RoomIdEnum"/> values.</summary>
    public List<string> RoomsOrder { get; init; } = [];

    /// <summary>False when the room is not in the order, or when there is no room at that distance.</summary>
    /// <param name="delta">How many rooms further; below zero to go back.</param>
    public bool TryGetNextRoom(RoomIdEnum roomId, int delta, out RoomIdEnum nextRoomId)
    {
        _rooms ??= Parse();
        int from = Array.IndexOf(_rooms, roomId), to = from + delta;
        bool isFound = from >= 0 && to >= 0 && to < _rooms.Length;
        nextRoomId = isFound ? _rooms[to] : RoomIdEnum.none;
        return isFound;
    }

    /// <summary>A misspelt name must not close the way to the other rooms.</summary>
    RoomIdEnum[] Parse()
    {
        var rooms = new List<RoomIdEnum>();
        foreach (string name in RoomsOrder)
            if (Enum.TryParse(name, ignoreCase: true, out RoomIdEnum room)) rooms.Add(room);
            else EngineConsole.Error($"The order of the rooms names \"{name}\", which is none.");
        return [.. rooms];
    }
}
