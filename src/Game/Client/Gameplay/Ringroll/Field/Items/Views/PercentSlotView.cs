using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;
using Gameplay.Currencies;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class PercentSlotView : SlotView<PercentSlotViewModel>
{
    public EngineEventString ProfitInfoChanged { get; } = new();
    public EngineEvent Damaged { get; } = new();
    public EngineEvent Protected { get; } = new();

    protected override void OnInit(PercentSlotViewModel model)
    {
        model.Trapped += Damaged.Invoke;
        model.Protected += Protected.Invoke;
    }

    protected override void AfterUpdated(PercentSlotViewModel model) =>
        ProfitInfoChanged.Invoke(model.GetBalanceRewardInfo(GameCurrencyConsts.GOLD) + "$");
}
