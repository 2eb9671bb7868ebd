using Gameplay.Conditions;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed class IsHiddenPrizeReadyToGetCurrentRoomConditionConfig(BaseConditionParams? baseArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsHiddenPrizeReadyToGetCurrentRoom), baseArgs)
{
    public IsHiddenPrizeReadyToGetCurrentRoomConditionConfig() : this(null) { }
}

public sealed class IsThereAnyHiddenPrizeToGetConditionConfig(BaseConditionParams? baseArgs)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsThereAnyHiddenPrizeToGet), baseArgs)
{
    public IsThereAnyHiddenPrizeToGetConditionConfig() : this(null) { }
}

/// <summary>A prize waits in an earlier room than the one shown (LESS), or in a later one (all else).</summary>
public sealed class IsHiddenPrizeReadyRelativeConditionConfig(CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsHiddenPrizeReadyRelative), baseArgs)
{
    public IsHiddenPrizeReadyRelativeConditionConfig() : this(CompareTypeEnum.NONE) { }

    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>Passes like <see cref="IsHiddenPrizeReadyRelativeConditionConfig"/>; the state is of no account.</summary>
public sealed class IsHiddenPrizeCurrentStateReachedConditionConfig(
    HiddenPrizeStateEnum hiddenPrizeState, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsHiddenPrizeCurrentStateReached), baseArgs)
{
    public IsHiddenPrizeCurrentStateReachedConditionConfig() : this(HiddenPrizeStateEnum.ActualizeWaiting, CompareTypeEnum.NONE) { }

    public HiddenPrizeStateEnum HiddenPrizeState { get; private set; } = hiddenPrizeState;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>Looks again at every change of a prize, from the moment on when there are prizes.</summary>
public sealed class HiddenPrizeConditionRuntime : ConditionRuntime
{
    readonly ILazy<IHiddenPrizeService> _prizes;
    readonly Func<IHiddenPrizeService, bool> _isPassed;
    readonly bool _isCheckedOnlyWhenTaken;

    /// <param name="config">The configuration.</param>
    /// <param name="prizes">Bound later than many conditions are made.</param>
    /// <param name="isCheckedOnlyWhenTaken">At other times an event trigger beside it has it checked.</param>
    /// <param name="isPassed">What is asked for.</param>
    public HiddenPrizeConditionRuntime(
        GameConditionConfig config, ILazy<IHiddenPrizeService> prizes, bool isCheckedOnlyWhenTaken, Func<IHiddenPrizeService, bool> isPassed) : base(config)
    {
        (_prizes, _isCheckedOnlyWhenTaken, _isPassed) = (prizes, isCheckedOnlyWhenTaken, isPassed);
        if (prizes.Value is null) prizes.ValueFound += Watch;
        else Watch();
    }

    public override bool IsPassed => _prizes.Value is { } prizes && _isPassed(prizes);

    protected override void OnDispose()
    {
        _prizes.ValueFound -= Watch;
        if (_prizes.Value is { } prizes) prizes.PrizeReadyStateChanged -= OnPrizeReadyStateChanged;
    }

    void Watch() => _prizes.Value!.PrizeReadyStateChanged += OnPrizeReadyStateChanged;

    void OnPrizeReadyStateChanged()
    {
        if (!_isCheckedOnlyWhenTaken || _prizes.Value!.CurrentRoomHiddenPrizeState == HiddenPrizeStateEnum.GetRewardWaiting) CheckIfReady();
    }
}

/// <summary>Makes the conditions about hidden prizes known to the others.</summary>
public static class HiddenPrizeConditions
{
    /// <summary>Before any configuration is read.</summary>
    public static void RegisterConfigurations()
    {
        Register<IsHiddenPrizeReadyToGetCurrentRoomConditionConfig>(GlobalConditionTypeEnum.IsHiddenPrizeReadyToGetCurrentRoom);
        Register<IsThereAnyHiddenPrizeToGetConditionConfig>(GlobalConditionTypeEnum.IsThereAnyHiddenPrizeToGet);
        Register<IsHiddenPrizeReadyRelativeConditionConfig>(GlobalConditionTypeEnum.IsHiddenPrizeReadyRelative);
        Register<IsHiddenPrizeCurrentStateReachedConditionConfig>(GlobalConditionTypeEnum.IsHiddenPrizeCurrentStateReached);

        static void Register<T>(GlobalConditionTypeEnum kind) where T : GameConditionConfig => ConditionRegistry.RegisterCondition(kind.ToString(), typeof(T));
    }

    public static void RegisterFactories(IRegs regs)
    {
        var (prizes, rooms) = (regs.ResolveLazy<IHiddenPrizeService>(), regs.ResolveLazy<IRoomService>());
        Register<IsHiddenPrizeReadyToGetCurrentRoomConditionConfig>(
            GlobalConditionTypeEnum.IsHiddenPrizeReadyToGetCurrentRoom, false, static (_, prizes) => prizes.IsHiddenPrizeInCurrentRoomReadyToGet);
        Register<IsThereAnyHiddenPrizeToGetConditionConfig>(
            GlobalConditionTypeEnum.IsThereAnyHiddenPrizeToGet, false, static (_, prizes) => prizes.IsThereAnyHiddenPrizeToGet);
        Register<IsHiddenPrizeCurrentStateReachedConditionConfig>(
            GlobalConditionTypeEnum.IsHiddenPrizeCurrentStateReached, true, (config, prizes) => IsReadyBeside(config.CompareType, prizes));
        Register<IsHiddenPrizeReadyRelativeConditionConfig>(
            GlobalConditionTypeEnum.IsHiddenPrizeReadyRelative, true, (config, prizes) => IsReadyBeside(config.CompareType, prizes));

        void Register<T>(GlobalConditionTypeEnum kind, bool isCheckedOnlyWhenTaken, Func<T, IHiddenPrizeService, bool> isPassed) where T : GameConditionConfig =>
            regs.Need<IGameConditionsService>().RegisterConditionFactory(kind.ToString(), new Factory<T>(prizes, isCheckedOnlyWhenTaken, isPassed));

        bool IsReadyBeside(CompareTypeEnum side, IHiddenPrizeService prizes)
        {
            int current = rooms.Value!.CurrentRoomIndex;
            return prizes.RoomIndexesReadyToGetHiddenPrize.Any(index => side == CompareTypeEnum.LESS ? index < current : index > current);
        }
    }

    sealed class Factory<T>(ILazy<IHiddenPrizeService> prizes, bool isCheckedOnlyWhenTaken, Func<T, IHiddenPrizeService, bool> isPassed)
        : ConditionRuntimeFactory<T> where T : GameConditionConfig
    {
        protected override ConditionRuntime Make(T config) =>
            new HiddenPrizeConditionRuntime(config, prizes, isCheckedOnlyWhenTaken, service => isPassed(config, service));
    }
}
