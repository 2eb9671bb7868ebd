using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record ChargerRingrollSlotConfig : RingrollSlotConfig
{
    public ChargerRingrollSlotConfig() { }

    public ChargerRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Charger, tooltipKey) { }
}

public sealed class ChargerSlotViewModel : BaseSlotViewModel
{
    readonly ChargerService _charger;

    public ChargerSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, ChargerService charger)
        : base(config, container, services)
    {
        _charger = charger;
        charger.Changed += () => Changed?.Invoke();
    }

    public event Action? Changed;

    public ChargerProgressInfo ProgressInfo => _charger.GetProgress(SlotIndex);
    public string ProgressText => $"{ProgressInfo.CompletedCount}/{ProgressInfo.TotalCount}";
    public float NormalizedProgress => ProgressInfo is { TotalCount: > 0 } progress ? (float)progress.CompletedCount / progress.TotalCount : 0;
    public bool IsSlotLocked => _charger.IsSlotLocked(SlotIndex);

    protected override IRewardsProvider GetRewardsProvider() => new ChargerRewardsProvider(_charger, SlotIndex, MultiplierService);
}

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
