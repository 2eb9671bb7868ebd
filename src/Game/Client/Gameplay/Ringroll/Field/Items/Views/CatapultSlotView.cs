using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class CatapultSlotView : SlotView<CatapultSlotViewModel>
{
    public EngineEventString InfoChanged { get; } = new();

    protected override void AfterUpdated(CatapultSlotViewModel model) => InfoChanged.Invoke(model.MainBalanceRewardInfo);
}
