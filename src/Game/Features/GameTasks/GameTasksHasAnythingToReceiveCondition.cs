using Gameplay.Conditions;

namespace Features.GameTasks;

public enum GameTasksConditionTypeEnum
{
    GameTasksHasAnythingToReceive = 0,
}

/// <summary>A reward of the tasks can be taken. It has no trigger of its own: combine it with "GameTasksUpdated".</summary>
public sealed class GameTasksHasAnythingToReceiveConditionConfig(BaseConditionParams? baseArgs)
    : GameConditionConfig(nameof(GameTasksConditionTypeEnum.GameTasksHasAnythingToReceive), baseArgs)
{
    public GameTasksHasAnythingToReceiveConditionConfig() : this(null) { }
}

public sealed class GameTasksHasAnythingToReceiveConditionRuntime(GameConditionConfig config, IGameTasksService gameTasksService) : ConditionRuntime(config)
{
    public override bool IsPassed => gameTasksService.HasAnythingToReceive;

    protected override void OnDispose() { }
}

public sealed class GameTasksHasAnythingToReceiveConditionRuntimeFactory(ILazy<IGameTasksService> gameTasksService)
    : ConditionRuntimeFactory<GameTasksHasAnythingToReceiveConditionConfig>
{
    protected override ConditionRuntime Make(GameTasksHasAnythingToReceiveConditionConfig config) =>
        new GameTasksHasAnythingToReceiveConditionRuntime(config, Need(gameTasksService));
}
