using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>One step of a room. The text in "type" tells which class is read.</summary>
public abstract class RoomStepConfig(int step, RoomStepTypeEnum type, RewardEntity[]? rewards)
{
    public int Step { get; private set; } = step;
    public RewardEntity[]? Rewards { get; private set; } = rewards;
    public string Type { get; private set; } = type.ToString();

    public RoomStepTypeEnum StepType => type;
}

/// <summary>A step that is bought with game currency.</summary>
public abstract class ByPurchaseRoomStepConfig(int step, RoomStepTypeEnum type, RewardEntity[]? rewards) : RoomStepConfig(step, type, rewards)
{
    public abstract string ProductIdLayout { get; }
}

public sealed class BuildRoomStepConfig(int step, RewardEntity[]? rewards = null) : ByPurchaseRoomStepConfig(step, RoomStepTypeEnum.BUILD, rewards)
{
    public BuildRoomStepConfig() : this(0) { }

    public override string ProductIdLayout => RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_BUILD;
}

public sealed class UnblockRoomStepConfig(int step, RewardEntity[]? rewards = null) : ByPurchaseRoomStepConfig(step, RoomStepTypeEnum.UNBLOCK, rewards)
{
    public UnblockRoomStepConfig() : this(0) { }

    public override string ProductIdLayout => RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_UNLOCK;
}

/// <summary>
/// Reads each step as the class of its "type". If one can't be read, all rooms keep their built-in steps: a room with a gap could not be finished.
/// </summary>
public sealed class RoomStepConfigConverter : JsonCreationConverter<RoomStepConfig>
{
    const string TypeMember = "type";

    protected override RoomStepConfig? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse(record.Text(TypeMember), ignoreCase: true, out RoomStepTypeEnum type) ? type switch
        {
            RoomStepTypeEnum.BUILD => new BuildRoomStepConfig(),
            RoomStepTypeEnum.UNBLOCK => new UnblockRoomStepConfig(),
            _ => throw new ArgumentOutOfRangeException(TypeMember, type, "No such step."),
        } : null;
}
