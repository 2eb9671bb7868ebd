using Gameplay.Conditions;

namespace Features.PlayerLevels;

/// <summary>The next level can be bought. It has no trigger of its own: combine it with "GameBalanceChanged".</summary>
public sealed class PlayerLevelNextLevelReachedConditionConfig()
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.PlayerLevelNextLevelReached), null);

public sealed class PlayerLevelNextLevelReachedConditionRuntime(PlayerLevelNextLevelReachedConditionConfig config, IPlayerLevelService levels)
    : ConditionRuntime(config)
{
    protected override void OnStart() => CheckIfReady();
    protected override bool Evaluate() => levels.HasRewardToGet;
}

public sealed class PlayerLevelNextLevelReachedConditionRuntimeFactory(IRegs regs)
    : ConditionRuntimeFactory<PlayerLevelNextLevelReachedConditionConfig>(
        config => new PlayerLevelNextLevelReachedConditionRuntime(config, Need(regs.ResolveLazy<IPlayerLevelService>())));
