using Client.Gameplay.Merge2.Events;
using Gameplay.Conditions;

namespace Client.Gameplay.Merge2.GameConditions;

/// <summary>The selected cell holds an item.</summary>
public sealed class M2ContentSelectedConditionConfig(bool isIgnoreBlocked, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2ContentSelected), baseConditionArgs)
{
    public M2ContentSelectedConditionConfig() : this(false) { }

    /// <summary>Items under blocks don't count.</summary>
    public bool IsIgnoreBlocked { get; private set; } = isIgnoreBlocked;
}

public sealed class M2ContentSelectedConditionRuntimeFactory(IEventBus eventBus) : ConditionRuntimeFactory<M2ContentSelectedConditionConfig>(
    config => new M2SelectionConditionRuntime(config, eventBus, board =>
        board.Selector is { IsSelectedHasContent: true } selector && !(config.IsIgnoreBlocked && selector.IsSelectedBlocked)));

/// <summary>A discovery reward waits in the chain of the selected item.</summary>
public sealed class M2HasNewContentDiscoveredConditionConfig() : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered), null);

public sealed class M2HasNewContentDiscoveredConditionRuntimeFactory(IEventBus eventBus) : ConditionRuntimeFactory<M2HasNewContentDiscoveredConditionConfig>(
    config => new M2SelectionConditionRuntime(config, eventBus, static board =>
        board.Selector?.SelectedCell is { } cell && board.HasContentItemDiscoverRewardToClaim(cell.ContentId)));

/// <summary>A visit to the merge board would be worth it.</summary>
public sealed class M2HasAnythingToDoConditionConfig(BaseConditionParams? baseConditionArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasAnythingToDo), baseConditionArgs)
{
    public M2HasAnythingToDoConditionConfig() : this(null) { }
}

public sealed class M2HasAnythingToDoConditionRuntimeFactory() : ConditionRuntimeFactory<M2HasAnythingToDoConditionConfig>(
    static config => new M2BoardConditionRuntime(config, static board => board.HasAnythingToDo));

/// <summary>No blocked cell is left.</summary>
public sealed class M2LevelReadyToSwitchConditionConfig(BaseConditionParams? baseConditionArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2LevelReadyToSwitch), baseConditionArgs)
{
    public M2LevelReadyToSwitchConditionConfig() : this(null) { }
}

public sealed class M2LevelReadyToSwitchConditionRuntimeFactory() : ConditionRuntimeFactory<M2LevelReadyToSwitchConditionConfig>(
    static config => new M2BoardConditionRuntime(config, static board => board.IsCurrentLevelCompleted));

// ---- what makes them look again ------------------------------------------------------------

public abstract class M2ConditionRuntime(GameConditionConfig config, Func<IM2Activity, bool> isPassed) : ConditionRuntime(config)
{
    /// <summary>It is there before the hub of the game modes has started.</summary>
    protected IM2Activity Board { get; } = Game.Root?.GetScope<IGameplayActivity>()?.Merge2ScopeInst
        ?? throw new InvalidOperationException("Failed to resolve Merge2ScopeInstance dependency.");

    protected override bool Evaluate() => isPassed(Board);
}

/// <summary>Looks again when another cell is selected, but not when none is any more.</summary>
public sealed class M2SelectionConditionRuntime(GameConditionConfig config, IEventBus eventBus, Func<IM2Activity, bool> isPassed)
    : M2ConditionRuntime(config, isPassed)
{
    protected override void OnStart()
    {
        Watch<M2GameEvents.M2CellSelectedEvent>(eventBus);
        CheckIfReady();
    }
}

/// <summary>Looks again at every entry and after every change of the field.</summary>
public sealed class M2BoardConditionRuntime(GameConditionConfig config, Func<IM2Activity, bool> isPassed) : M2ConditionRuntime(config, isPassed)
{
    protected override void OnStart()
    {
        Watch<Action>(handler => Board.Entered += handler, handler => Board.Entered -= handler, CheckIfReady);
        Watch<Action>(handler => Board.AnythingChanged += handler, handler => Board.AnythingChanged -= handler, CheckIfReady);
        CheckIfReady();
    }
}
