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

public sealed class M2ContentSelectedConditionRuntime(M2ContentSelectedConditionConfig config, IEventBus eventBus)
    : M2SelectionConditionRuntime(config, eventBus)
{
    protected override bool Evaluate() => Board.Selector is { IsSelectedHasContent: true } selector && !(config.IsIgnoreBlocked && selector.IsSelectedBlocked);
}

public sealed class M2ContentSelectedConditionRuntimeFactory(IEventBus eventBus)
    : ConditionRuntimeFactory<M2ContentSelectedConditionConfig>(config => new M2ContentSelectedConditionRuntime(config, eventBus));

/// <summary>A discovery reward waits in the chain of the selected item.</summary>
public sealed class M2HasNewContentDiscoveredConditionConfig() : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered), null);

public sealed class M2HasNewContentDiscoveredConditionRuntime(M2HasNewContentDiscoveredConditionConfig config, IEventBus eventBus)
    : M2SelectionConditionRuntime(config, eventBus)
{
    protected override bool Evaluate() => Board.Selector?.SelectedCell is { } cell && Board.HasContentItemDiscoverRewardToClaim(cell.ContentId);
}

public sealed class M2HasNewContentDiscoveredConditionRuntimeFactory(IEventBus eventBus)
    : ConditionRuntimeFactory<M2HasNewContentDiscoveredConditionConfig>(config => new M2HasNewContentDiscoveredConditionRuntime(config, eventBus));

/// <summary>A visit to the merge board would be worth it.</summary>
public sealed class M2HasAnythingToDoConditionConfig(BaseConditionParams? baseConditionArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasAnythingToDo), baseConditionArgs)
{
    public M2HasAnythingToDoConditionConfig() : this(null) { }
}

public sealed class M2HasAnythingToDoConditionRuntime(M2HasAnythingToDoConditionConfig config) : M2BoardConditionRuntime(config)
{
    protected override bool Evaluate() => Board.HasAnythingToDo;
}

public sealed class M2HasAnythingToDoConditionRuntimeFactory()
    : ConditionRuntimeFactory<M2HasAnythingToDoConditionConfig>(static config => new M2HasAnythingToDoConditionRuntime(config));

/// <summary>No blocked cell is left.</summary>
public sealed class M2LevelReadyToSwitchConditionConfig(BaseConditionParams? baseConditionArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2LevelReadyToSwitch), baseConditionArgs)
{
    public M2LevelReadyToSwitchConditionConfig() : this(null) { }
}

public sealed class M2LevelReadyToSwitchConditionRuntime(M2LevelReadyToSwitchConditionConfig config) : M2BoardConditionRuntime(config)
{
    protected override bool Evaluate() => Board.IsCurrentLevelCompleted;
}

public sealed class M2LevelReadyToSwitchConditionRuntimeFactory()
    : ConditionRuntimeFactory<M2LevelReadyToSwitchConditionConfig>(static config => new M2LevelReadyToSwitchConditionRuntime(config));

// ---- when they are checked again -----------------------------------------------------------

public abstract class M2ConditionRuntime(GameConditionConfig config) : ConditionRuntime(config)
{
    /// <summary>Available even before the hub of the game modes has started.</summary>
    protected IM2Activity Board { get; } = GlobalRegs.Regs.Resolve<IGameplayActivity>()?.Merge2ScopeInst
        ?? throw new InvalidOperationException("Failed to resolve Merge2ScopeInstance dependency.");
}

/// <summary>Checked again when a cell is selected, but not when the selection is cleared.</summary>
public abstract class M2SelectionConditionRuntime(GameConditionConfig config, IEventBus eventBus) : M2ConditionRuntime(config)
{
    protected override void OnStart()
    {
        Watch<M2GameEvents.M2CellSelectedEvent>(eventBus);
        CheckIfReady();
    }
}

/// <summary>Checked again at every entry and after every change of the field.</summary>
public abstract class M2BoardConditionRuntime(GameConditionConfig config) : M2ConditionRuntime(config)
{
    protected override void OnStart()
    {
        Watch<Action>(handler => Board.Entered += handler, handler => Board.Entered -= handler, CheckIfReady);
        Watch<Action>(handler => Board.AnythingChanged += handler, handler => Board.AnythingChanged -= handler, CheckIfReady);
        CheckIfReady();
    }
}
