using Services.Configuration;
using Services.DateTimes;
using Services.Storage.LocalDatabase;

namespace Gameplay.Currencies.Recharging;

/// <param name="RechangeIntervalGetterSec">Takes the place of the configured length of a cycle.</param>
public sealed record RechargeContext(IMaxRechargeValueProvider MaxRechargeValueProvider, Func<int>? RechangeIntervalGetterSec = null);

public interface IBalanceRechargerFactory
{
    /// <summary>Null for a currency that nobody has given a cap.</summary>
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
