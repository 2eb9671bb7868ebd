using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.Utilities;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;

namespace Features.PlayerLevels;

/// <summary>Levels are bought with experience, one after the other, and each gives its rewards.</summary>
public interface IPlayerLevelService : IService
{
    int CurrentLevel { get; }
    int NextLevel { get; }

    /// <summary>The next level can be bought.</summary>
    bool HasRewardToGet { get; }

    /// <summary>Buys the next level. The callback doesn't wait for the flight of the rewards.</summary>
    /// <param name="requestPoint">Where the request comes from.</param>
    /// <param name="duration">Seconds that each reward flies.</param>
    void LevelUp(string requestPoint, Callback callback, float duration);

    /// <summary>What a level costs, in experience.</summary>
    int GetExpThreshold(int level);

    PlayerLevelProgressInfo GetProgressInfo(int level);
    List<RewardEntity> GetRewards(int playerLevel);
    bool IsReadyToGet(int level);
    PlayerLevelStateEnum GetLevelState(int level);

    /// <summary>False above the highest level.</summary>
    bool CanBeReached(int level);
}

public sealed class PlayerLevelService(
    IRegs regs, IConfigProxy<EconomyPlayerLevelsConfig> config, ICurrencyId expCurrency, IPlayerLevelPurchaseRequestDescriptionFactory descriptionFactory,
    string levelUpProductId, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IPlayerLevelService
{
    const string LevelKey = nameof(RegistryKeyEnum.ExpLevelInt);

    readonly IGameCurrencyService _currencies = regs.Need<IGameCurrencyService>();
    readonly IProfileService _profile = regs.Need<IProfileService>();

    public int CurrentLevel => Registry.GetInt(LevelKey, 0);
    public int NextLevel => CurrentLevel + 1;
    public bool HasRewardToGet => IsReadyToGet(NextLevel);

    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();
    ITooltipsService Tooltips => field ??= regs.Need<ITooltipsService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();

    RegistryProfileComponent Registry => _profile.GetProfileComponent<RegistryProfileComponent>();

    public void LevelUp(string requestPoint, Callback callback, float duration)
    {
        var description = descriptionFactory.Create(NextLevel);
        if (!_currencies.TryGetPrice(description, out _))
        {
            callback.Error(new PurchaseFailArgs(levelUpProductId, FailReasonEnum.NotFound));
            return;
        }
        _currencies.Purchase(new(
            levelUpProductId, new ByDescriptionPrice(description, _currencies), new(() => OnPaid(callback, duration), callback.Error), requestPoint,
            description.Info));
    }

    public int GetExpThreshold(int level) =>
        _currencies.TryGetPrice(descriptionFactory.Create(level), out var price) ? Math.Max(1, price.GetSumPrice(expCurrency.Value)) : 1;

    public PlayerLevelProgressInfo GetProgressInfo(int level)
    {
        int threshold = GetExpThreshold(level);
        if (level < NextLevel) return new(threshold, threshold);
        int left = _currencies.GetBalanceValue(expCurrency.Value);
        for (int before = NextLevel; before < level; before++) left -= GetExpThreshold(before);
        return new(left, threshold);
    }

    public List<RewardEntity> GetRewards(int playerLevel) => config.Config.Rewards.GetRewards(playerLevel, _profile.GlobalProgressLevelInt);

    public bool IsReadyToGet(int level) => _currencies.IsEnough(descriptionFactory.Create(level), out _);

    public PlayerLevelStateEnum GetLevelState(int level) => level.CompareTo(NextLevel) switch
    {
        < 0 => PlayerLevelStateEnum.Passed,
        0 => PlayerLevelStateEnum.Current,
        _ => PlayerLevelStateEnum.Future,
    };

    public bool CanBeReached(int level) => _currencies.TryGetPrice(descriptionFactory.Create(level), out _);

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>Price, level and rewards change before this returns: one save holds them all.</summary>
    void OnPaid(Callback callback, float duration)
    {
        var rewards = GetRewards(NextLevel);
        Registry.ChangeInt(LevelKey, 1);
        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(Rewards.GetApplyRewardParallelChainHandler(
            rewards, duration, nameof(RewardRequestPointEnum.PlayerLevelUp), new DefaultFlyOriginProvider(static _ => ScreenUtils.CenterCoords)));
        chain.AppendLast(new ActionChainHandler(callback.Success, LogsService));
        chain.Run(new());
        if (rewards.OfType<RegistryIntRewardData>().FirstOrDefault() is { } upgrade) Explain(upgrade);
    }

    /// <summary>Tells the player what an upgrade does, because no counter shows it.</summary>
    void Explain(RegistryIntRewardData upgrade) => Tooltips.Tell(Localization.Get(upgrade.RewardId, ""), height: 0.25f, duration: 2.5f);
}

/// <summary>How much of a level's price the player has. What the levels before it still cost is taken off, so it can be below zero.</summary>
public readonly record struct PlayerLevelProgressInfo(int CurrentValue, int TargetValue)
{
    public float NormalizedProgress => (float)CurrentValue / TargetValue;
    public bool IsCompleted => CurrentValue >= TargetValue;
    public string ProgressPrettyString => $"{Math.Min(100, (int)MathF.Round(NormalizedProgress * 100))}%";
}

[JsonByName]
public enum PlayerLevelStateEnum
{
    /// <summary>The one that is being earned.</summary>
    Current = 0,

    /// <summary>Bought.</summary>
    Passed = 1,

    Future = 2,
}
