using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class JailSlotView : SlotView<JailSlotViewModel>
{
    public EngineEventString TitleInfoChanged { get; } = new();

    protected override void AfterUpdated(JailSlotViewModel model) => TitleInfoChanged.Invoke(model.GetTitle());
}
