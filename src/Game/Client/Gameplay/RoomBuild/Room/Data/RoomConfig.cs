using System.Numerics;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>A room and its steps, which are numbered from 2: a room at step 1 has nothing built.</summary>
public sealed record RoomConfig
{
    public RoomIdEnum Id { get; init; }
    public string ViewName { get; init; } = "";

    /// <summary>Where the room stands, if not in the usual place.</summary>
    public Vector3? Coords { get; init; }

    public string LightId { get; init; } = "";
    public string StudioId { get; init; } = "";

    /// <summary>In the order in which they are built.</summary>
    public RoomStepConfig[] Steps { get; init; } = [];

    public int MaxBuildStep => Steps.LastOrDefault()?.Step ?? 1;

    /// <summary>0 when nothing has to be unblocked.</summary>
    public int LastUnblockStep => UnblockSteps.LastOrDefault()?.Step ?? 0;

    public IEnumerable<RoomStepConfig> UnblockSteps => Steps.Where(step => step.StepType == RoomStepTypeEnum.UNBLOCK);

    public RoomStepConfig? GetStepConfig(int step) => Array.Find(Steps, config => config.Step == step);
}

public sealed record RoomPresetsConfig
{
    public Dictionary<RoomIdEnum, RoomConfig> RoomPresets { get; init; } = [];

    public RoomConfig? GetRoomConfig(RoomIdEnum roomId) => RoomPresets.GetValueOrDefault(roomId);
}
