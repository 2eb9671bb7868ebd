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

/// <summary>Passes like <see cref="IsHiddenPrizeReadyRelativeConditionConfig"/>; the state is ignored.</summary>
public sealed class IsHiddenPrizeCurrentStateReachedConditionConfig(
    HiddenPrizeStateEnum hiddenPrizeState, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsHiddenPrizeCurrentStateReached), baseArgs)
{
    public IsHiddenPrizeCurrentStateReachedConditionConfig() : this(HiddenPrizeStateEnum.ActualizeWaiting, CompareTypeEnum.NONE) { }

    public HiddenPrizeStateEnum HiddenPrizeState { get; private set; } = hiddenPrizeState;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>Is checked again whenever a prize changes.</summary>
/// <param name="prizes">The service may be bound after the condition has been created.</param>
/// <param name="isCheckedOnlyWhenTaken">True when it only notices that a prize is taken. An event trigger beside it covers the other changes.</param>
/// <param name="isPassed">The actual check.</param>
public sealed class HiddenPrizeConditionRuntime(
    GameConditionConfig config, ILazy<IHiddenPrizeService> prizes, bool isCheckedOnlyWhenTaken, Func<IHiddenPrizeService, bool> isPassed)
    : ConditionRuntime(config)
{
    protected override void OnStart()
    {
        if (prizes.Value is null) Watch(h => prizes.ValueFound += h, h => prizes.ValueFound -= h, WatchPrizes);
        else WatchPrizes();
    }

    protected override bool Evaluate() => prizes.Value is { } there && isPassed(there);

    void WatchPrizes()
    {
        var there = prizes.Value!;
        Watch(h => there.PrizeReadyStateChanged += h, h => there.PrizeReadyStateChanged -= h, () =>
        {
            if (!isCheckedOnlyWhenTaken || there.CurrentRoomHiddenPrizeState == HiddenPrizeStateEnum.GetRewardWaiting) CheckIfReady();
        });
    }
}

/// <summary>Makes the conditions about hidden prizes known to the others.</summary>
public static class HiddenPrizeConditions
{
    public static void Register()
    {
        Register<IsHiddenPrizeReadyToGetCurrentRoomConditionConfig>(
            GlobalConditionTypeEnum.IsHiddenPrizeReadyToGetCurrentRoom, false, static (_, prizes, _) => prizes.IsHiddenPrizeInCurrentRoomReadyToGet);
        Register<IsThereAnyHiddenPrizeToGetConditionConfig>(
            GlobalConditionTypeEnum.IsThereAnyHiddenPrizeToGet, false, static (_, prizes, _) => prizes.IsThereAnyHiddenPrizeToGet);
        Register<IsHiddenPrizeCurrentStateReachedConditionConfig>(
            GlobalConditionTypeEnum.IsHiddenPrizeCurrentStateReached, true, static (config, prizes, regs) => IsReadyBeside(config.CompareType, prizes, regs));
        Register<IsHiddenPrizeReadyRelativeConditionConfig>(
            GlobalConditionTypeEnum.IsHiddenPrizeReadyRelative, true, static (config, prizes, regs) => IsReadyBeside(config.CompareType, prizes, regs));
    }

    static void Register<T>(GlobalConditionTypeEnum kind, bool isCheckedOnlyWhenTaken, Func<T, IHiddenPrizeService, IRegs, bool> isPassed)
        where T : GameConditionConfig =>
        ConditionRegistry.Register<T>(kind, regs => new Factory<T>(config => new HiddenPrizeConditionRuntime(
            config, regs.ResolveLazy<IHiddenPrizeService>(), isCheckedOnlyWhenTaken, prizes => isPassed(config, prizes, regs))));

    static bool IsReadyBeside(CompareTypeEnum side, IHiddenPrizeService prizes, IRegs regs)
    {
        int current = regs.Need<IRoomService>().CurrentRoomIndex;
        return prizes.RoomIndexesReadyToGetHiddenPrize.Any(index => side == CompareTypeEnum.LESS ? index < current : index > current);
    }

    sealed class Factory<T>(Func<T, ConditionRuntime> make) : ConditionRuntimeFactory<T>(make) where T : GameConditionConfig;
}
