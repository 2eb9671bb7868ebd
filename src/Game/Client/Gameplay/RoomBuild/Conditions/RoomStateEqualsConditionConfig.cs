using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The room shown is in that state.</summary>
public sealed class RoomStateEqualsConditionConfig(RoomStateEnum roomState, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(RoomConditionTypeEnum.RoomState), baseArgs)
{
    public RoomStateEqualsConditionConfig() : this(RoomStateEnum.None) { }

    public RoomStateEnum RoomState { get; private set; } = roomState;
}
