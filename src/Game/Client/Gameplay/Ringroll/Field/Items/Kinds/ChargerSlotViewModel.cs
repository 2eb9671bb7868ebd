using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Rewards;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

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
