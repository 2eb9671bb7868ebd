using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public sealed class MarketSlotView : SlotView<MarketSlotViewModel>
{
    public EngineEventString TitleInfoChanged { get; } = new();
    public EngineEventString CyclesInfoChanged { get; } = new();
    public EngineEventInt CyclesCountChanged { get; } = new();
    public EngineEvent Reseted { get; } = new();

    protected override void OnInit(MarketSlotViewModel model) => model.Reset += () =>
    {
        Animator.Play(new AnimationRunParams("idle", Layer: 0, StartTime: 0, LengthSec: 1));
        Animator.Play(new AnimationRunParams("none", Layer: 1, StartTime: 0, LengthSec: 1));
        Reseted.Invoke();
    };

    protected override void AfterUpdated(MarketSlotViewModel model)
    {
        TitleInfoChanged.Invoke(model.Title);
        CyclesInfoChanged.Invoke(model.CyclesInfo);
        CyclesCountChanged.Invoke(model.CyclesCount);
    }
}
