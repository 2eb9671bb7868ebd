namespace Gameplay.Currencies.Views;

public interface IBalanceView
{
    BalanceViewModel ViewModel { get; }

    /// <summary>Id of the currency that it shows.</summary>
    string CurrencyType { get; }

    void SetBalanceString(string text);
    void SetEnabled(bool isEnabled);
}
