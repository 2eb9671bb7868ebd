using Gameplay.Currencies;
using Gameplay.Currencies.PurchaseButtons;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>The main button: it builds for gold and unlocks for keys.</summary>
public sealed class RoomBuildPurchaseByStrategyButtonView : PurchaseByStrategyButtonView
{
    // Outputs for the template.
    public EngineEvent BecomeBuildStep { get; } = new();
    public EngineEvent BecomeUnlockStep { get; } = new();

    protected override void AfterUpdated()
    {
        string currency = ViewModel?.GetPriceDescriptionInfo().Currency ?? "";
        (currency is "" or GameCurrencyConsts.GOLD ? BecomeBuildStep : BecomeUnlockStep).Invoke();
    }
}
