using Gameplay.Currencies.PriceTables;

namespace Gameplay.Currencies;

/// <summary>The currencies that the code refers to by name. For those that have a balance, see <see cref="GameCurrencyUtils"/>.</summary>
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
        [nameof(GameCurrenciesProjectConfigKeyEnum.GameCurrencies)] = new GameCurrenciesConfig(),
        [nameof(GameCurrenciesProjectConfigKeyEnum.Economy_BalanceRecharge)] = new SoftBalanceRechargeConfig
        {
            RechargeConfigs = { [DICE] = new(OneCycleDurationSec: 480, RechargeCountByCycle: 1) },
        },
        [nameof(GameCurrenciesProjectConfigKeyEnum.Economy_ParametricPrices)] = new ParametricPricesConfig(),
    };
}

public sealed record GameCurrenciesConfig;

public static class SoftProductConsts;

/// <summary>Configuration keys of the currencies; the key is the value's name.</summary>
public enum GameCurrenciesProjectConfigKeyEnum
{
    GameCurrencies = 0,
    Economy_BalanceRecharge = 1,
    Economy_ParametricPrices = 2,
    PurchaseErrorHandling = 3,
    SoftPurchaseErrorHandle_Welcome = 4,
    SoftPurchaseErrorHandle_Default = 5,
}

public interface ICurrencyId
{
    string Value { get; }
}

public sealed class DiceCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.DICE;
}

public sealed class GoldCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.GOLD;
}

public sealed class KeyCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.KEY;
}

public sealed class ExpCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.EXP;
}

/// <summary>Points of daily tasks: they only fill a bar.</summary>
public sealed class TaskCurrencyId : ICurrencyId
{
    public string Value => GameCurrencyConsts.TASK;
}
