using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class ChanceSlotView : SlotView<ChanceSlotViewModel>
{
    public EngineEventString TitleInfoChanged { get; } = new();

    protected override void AfterUpdated(ChanceSlotViewModel model) => TitleInfoChanged.Invoke(model.Title);
}
