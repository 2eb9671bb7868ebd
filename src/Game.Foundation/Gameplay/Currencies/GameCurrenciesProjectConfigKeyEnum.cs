namespace Gameplay.Currencies;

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
