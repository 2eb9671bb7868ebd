using Services.Debugging.RuntimeDebugs;

namespace Gameplay.Currencies;

public sealed class DebugPanelConfigurer_GameCurrencies(IGameCurrencyService gameCurrencyService, IDebugService debugService) : DebugPanelConfigurer
{
    const string RequestPoint = "DebugPanelConfigurer_Currencies";
    const int BigStep = 500;
    const int SmallStep = 100;
    const int GoldStep = 10000;

    protected override string ROOT => "Currencies/";

    bool IsAllFree => debugService.GetBool(GameCurrencyService.MakeAllPurchasesSuccess, false);

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, GameCurrencyService.MakeAllPurchasesSuccess, () => $"MakeAllPurchasesSuccess= {IsAllFree}",
            () => debugService.SetBool(GameCurrencyService.MakeAllPurchasesSuccess, !IsAllFree));
        console.AddAction(ROOT, "PATH_SUBTRACT_ALL_500", () => "Subtract All: {-500}", () => ChangeAll(-BigStep));
        console.AddAction(ROOT, "PATH_ADD_ALL_500", () => "Add All: {+500}", () => ChangeAll(BigStep));
        console.AddAction(ROOT, "PATH_ADD_ALL_1", () => "Add All: {+1}", () => ChangeAll(1));
        console.AddAction(ROOT, "PATH_ADD_CAPS_10000", () => "Add {caps} {+10000}", () => Change(GameCurrencyConsts.GOLD, GoldStep));
        foreach (string currency in GameCurrencyUtils.AllBalanceTypes)
        {
            console.AddAction(ROOT, $"PATH_ADD_LAYOUT_{currency}", () => $"Add {currency} {SmallStep}", () => Change(currency, SmallStep));
            console.AddAction(ROOT, $"PATH_SUBTRACT_LAYOUT_{currency}", () => $"Widthdraw {currency} {-SmallStep}", () => Change(currency, -SmallStep));
            console.AddAction(ROOT, $"PATH_RESET_LAYOUT_{currency}", () => $"Reset {currency}",
                () => gameCurrencyService.ResetValue(new(currency, 0, BalanceChangeTypeEnum.SetZero, RequestPoint)));
        }
    }

    void ChangeAll(int delta)
    {
        foreach (string currency in GameCurrencyUtils.AllBalanceTypes) Change(currency, delta);
    }

    void Change(string currency, int delta) => gameCurrencyService.ChangeBalance(
        new(currency, Math.Abs(delta), delta < 0 ? BalanceChangeTypeEnum.Withdraw : BalanceChangeTypeEnum.Deposit, RequestPoint));
}
