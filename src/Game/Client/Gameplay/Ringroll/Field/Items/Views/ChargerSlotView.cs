using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class ChargerSlotView : SlotView<ChargerSlotViewModel>
{
    public EngineEvent Locked { get; } = new();
    public EngineEvent Unlocked { get; } = new();
    public EngineEventString ProgressInfoChanged { get; } = new();
    public EngineEventFloat NormalizedProgressChanged { get; } = new();
    public EngineEventInt MaxCountChanged { get; } = new();

    protected override void OnInit(ChargerSlotViewModel model)
    {
        model.Changed += () => ShowProgress(model);
        ShowProgress(model);
    }

    void ShowProgress(ChargerSlotViewModel model)
    {
        (model.IsSlotLocked ? Locked : Unlocked).Invoke();
        MaxCountChanged.Invoke(model.ProgressInfo.TotalCount);
        ProgressInfoChanged.Invoke(model.ProgressText);
        NormalizedProgressChanged.Invoke(model.NormalizedProgress);
    }
}
