using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;
using Gameplay.Currencies;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

/// <summary>The slot that starts a challenge.</summary>
public sealed class ProfitSlotView : SlotView<ChallengeSlotViewModel>
{
    public EngineEventString ProfitInfoChanged { get; } = new();
    public EngineEventString TitleChanged { get; } = new();

    protected override void AfterUpdated(ChallengeSlotViewModel model)
    {
        ProfitInfoChanged.Invoke(model.GetBalanceRewardInfo(GameCurrencyConsts.GOLD));
        TitleChanged.Invoke(model.GetTitle());
    }
}
