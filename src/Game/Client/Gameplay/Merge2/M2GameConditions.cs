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

public sealed class M2ContentSelectedConditionRuntime : M2SelectionConditionRuntime
{
    readonly M2ContentSelectedConditionConfig _config;

    public M2ContentSelectedConditionRuntime(M2ContentSelectedConditionConfig config, IM2Activity activity, IEventBus eventBus) : base(config, activity, eventBus)
    {
        _config = config;
        CheckIfReady();
    }

    public override bool IsPassed => Activity.Selector is { IsSelectedHasContent: true } selector && !(_config.IsIgnoreBlocked && selector.IsSelectedBlocked);
}

public sealed class M2ContentSelectedConditionRuntimeFactory(IEventBus eventBus) : ConditionRuntimeFactory<M2ContentSelectedConditionConfig>
{
    protected override ConditionRuntime Make(M2ContentSelectedConditionConfig config) =>
        new M2ContentSelectedConditionRuntime(config, M2Board.Find(), eventBus);
}

/// <summary>A discovery reward waits in the chain of the selected item.</summary>
public sealed class M2HasNewContentDiscoveredConditionConfig() : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered), null);

public sealed class M2HasNewContentDiscoveredConditionRuntime : M2SelectionConditionRuntime
{
    public M2HasNewContentDiscoveredConditionRuntime(M2HasNewContentDiscoveredConditionConfig config, IM2Activity activity, IEventBus eventBus)
        : base(config, activity, eventBus) => CheckIfReady();

    public override bool IsPassed => Activity.Selector?.SelectedCell is { } cell && Activity.HasContentItemDiscoverRewardToClaim(cell.ContentId);
}

public sealed class M2HasNewContentDiscoveredConditionRuntimeFactory(IEventBus eventBus)
    : ConditionRuntimeFactory<M2HasNewContentDiscoveredConditionConfig>
{
    protected override ConditionRuntime Make(M2HasNewContentDiscoveredConditionConfig config) =>
        new M2HasNewContentDiscoveredConditionRuntime(config, M2Board.Find(), eventBus);
}

/// <summary>A visit to the merge board would be worth it.</summary>
public sealed class M2HasAnythingToDoConditionConfig(BaseConditionParams? baseConditionArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasAnythingToDo), baseConditionArgs)
{
    public M2HasAnythingToDoConditionConfig() : this(null) { }
}

public sealed class M2HasAnythingToDoConditionRuntimeFactory : ConditionRuntimeFactory<M2HasAnythingToDoConditionConfig>
{
    protected override ConditionRuntime Make(M2HasAnythingToDoConditionConfig config) =>
        new M2BoardConditionRuntime(config, M2Board.Find(), static board => board.HasAnythingToDo);
}

/// <summary>No blocked cell is left.</summary>
public sealed class M2LevelReadyToSwitchConditionConfig(BaseConditionParams? baseConditionArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2LevelReadyToSwitch), baseConditionArgs)
{
    public M2LevelReadyToSwitchConditionConfig() : this(null) { }
}

public sealed class M2LevelReadyToSwitchConditionRuntimeFactory : ConditionRuntimeFactory<M2LevelReadyToSwitchConditionConfig>
{
    protected override ConditionRuntime Make(M2LevelReadyToSwitchConditionConfig config) =>
        new M2BoardConditionRuntime(config, M2Board.Find(), static board => board.IsCurrentLevelCompleted);
}

static class M2Board
{
    /// <summary>It is there before the hub of the game modes has started.</summary>
    public static IM2Activity Find() => Game.Root?.GetScope<IGameplayActivity>()?.Merge2ScopeInst
        ?? throw new InvalidOperationException("Failed to resolve Merge2ScopeInstance dependency.");
}

// ---- what makes them look again ------------------------------------------------------------

/// <summary>Looks again when another cell is selected, but not when none is any more.</summary>
public abstract class M2SelectionConditionRuntime : ConditionRuntime
{
    readonly IEventBus _eventBus;
    readonly SubscriptionToken _selected;

    protected M2SelectionConditionRuntime(GameConditionConfig config, IM2Activity activity, IEventBus eventBus) : base(config)
    {
        (Activity, _eventBus) = (activity, eventBus);
        _selected = eventBus.Subscribe<M2GameEvents.M2CellSelectedEvent>(_ => CheckIfReady());
    }

    protected IM2Activity Activity { get; }

    protected override void OnDispose() => _eventBus.Unsubscribe(_selected);
}

/// <summary>Looks again at every entry and after every change of the field.</summary>
public sealed class M2BoardConditionRuntime : ConditionRuntime
{
    readonly IM2Activity _activity;
    readonly Func<IM2Activity, bool> _isPassed;

    public M2BoardConditionRuntime(GameConditionConfig config, IM2Activity activity, Func<IM2Activity, bool> isPassed) : base(config)
    {
        (_activity, _isPassed) = (activity, isPassed);
        activity.Entered += CheckIfReady;
        activity.AnythingChanged += CheckIfReady;
        CheckIfReady();
    }

    public override bool IsPassed => _isPassed(_activity);

    protected override void OnDispose()
    {
        _activity.Entered -= CheckIfReady;
        _activity.AnythingChanged -= CheckIfReady;
    }
}
