using Gameplay.Currencies.PriceTables;
using Gameplay.Currencies.Recharging;

namespace Gameplay.Currencies;

/// <summary>The currencies that the program names itself. Which have a balance is settled by the built-in list.</summary>
public static class GameCurrencyConsts
{
    public const string ADS = "ads";
    public const string GOLD = "gold";
    public const string DICE = "dice";
    public const string TASK = "task";
    public const string EXP = "exp";
    public const string USD = "usd";
    public const string KEY = "key";

    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(GameCurrenciesProjectConfigKeyEnum.Economy_BalanceRecharge)] = new SoftBalanceRechargeConfig
        {
            RechargeConfigs = { [DICE] = new(OneCycleDurationSec: 480, RechargeCountByCycle: 1) },
        },
        [nameof(GameCurrenciesProjectConfigKeyEnum.Economy_ParametricPrices)] = new ParametricPricesConfig(),
    };
}
