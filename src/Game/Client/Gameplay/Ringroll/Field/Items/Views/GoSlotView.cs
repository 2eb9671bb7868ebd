using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class GoSlotView : SlotView<GoSlotViewModel>
{
    public EngineEventString InfoChanged { get; } = new();

    protected override void AfterUpdated(GoSlotViewModel model) => InfoChanged.Invoke(model.MainBalanceRewardInfo);
}
