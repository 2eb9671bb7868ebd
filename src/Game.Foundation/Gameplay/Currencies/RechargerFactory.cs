using Services.Configuration;
using Services.DateTimes;
using Services.Profile;
using Services.Storage.LocalDatabase;

namespace Gameplay.Currencies;

/// <param name="RechangeIntervalGetterSec">Replaces the configured length of a cycle.</param>
public sealed record RechargeContext(IMaxRechargeValueProvider MaxRechargeValueProvider, Func<int>? RechangeIntervalGetterSec = null);

public interface IBalanceRechargerFactory
{
    /// <summary>Null for a currency without a cap.</summary>
    BalanceRechargerModel? Create(string balanceType, IConfigProxy<SoftBalanceRechargeConfig> rechargeConfig, IGameCurrencyService gameCurrencyService);
}

/// <param name="contexts">By the id of the currency, in lower case.</param>
public sealed class RechargerFactory(
    IReadOnlyDictionary<string, RechargeContext> contexts, IDateTimeService dateTimeService, IEngineLifecycle engineLifecycle,
    ILocalDatabaseService localDatabaseService, ILogsService logsService) : IBalanceRechargerFactory
{
    public BalanceRechargerModel? Create(
        string balanceType, IConfigProxy<SoftBalanceRechargeConfig> rechargeConfig, IGameCurrencyService gameCurrencyService) =>
        contexts.TryGetValue(balanceType.ToLowerInvariant(), out var context)
            ? new(rechargeConfig, gameCurrencyService, balanceType, context, dateTimeService, engineLifecycle, localDatabaseService, logsService)
            : null;
}

public sealed record SoftBalanceRechargeConfig
{
    /// <summary>By the id of the currency.</summary>
    public Dictionary<string, RechargeEntityConfig> RechargeConfigs { get; init; } = [];
}

public sealed record RechargeEntityConfig(int OneCycleDurationSec, int RechargeCountByCycle);

/// <summary>How much a currency refills to, by step of the player's progress.</summary>
public sealed record RechargeThresholdConfig(List<int> RechargeMax)
{
    public int GetMaxValue(int level) => RechargeMax is { Count: > 0 } steps ? steps[Math.Clamp(level, 0, steps.Count - 1)] : 0;
}

/// <summary>Provides the cap up to which a currency refills.</summary>
public interface IMaxRechargeValueProvider
{
    int GetMaxRechargableCount(string currencyType);
}

/// <summary>A cap that rises with a counter of the player's registry.</summary>
public sealed class DiceMaxRechargeValueProvider(
    IProfileService profileService, IProjectConfigService projectConfigService, string configKey, string registryKey) : IMaxRechargeValueProvider
{
    readonly KeyedConfigProxy<RechargeThresholdConfig> _config = new(configKey, projectConfigService);

    public int GetMaxRechargableCount(string currencyType) =>
        _config.Config?.GetMaxValue(profileService.GetProfileComponent<RegistryProfileComponent>().GetInt(registryKey, 0)) ?? 0;
}
