using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rewards;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Rent;

public sealed class RentService(IProfileService profileService, IConfigProxy<RentsConfig> config, IRingrollService ringrollService) : IRentService
{
    RingrollProfileComponent Profile => field ??= profileService.GetProfileComponent<RingrollProfileComponent>();

    public int MaxRentLevel => config.Config.MaxRentLevel;

    public Task InitAsync() => Task.CompletedTask;

    public IRewardsProvider GetRentRewardsProvider(int slotIndex) =>
        new RentRewardsProvider(slotIndex, ringrollService.GetRentGroupBySlotIndex(slotIndex), profileService, this, config);

    public bool TryIncrement(int slotIndex) => TryIncreaseRentLevel(slotIndex, 1);

    public bool TryIncreaseRentLevel(int slotIndex, int delta)
    {
        var group = ringrollService.GetSlotIndexesByRentGroup(ringrollService.GetRentGroupBySlotIndex(slotIndex));
        Profile.ChangeRentValue(slotIndex, delta, group, MaxRentLevel, out _, out bool isChanged);
        return isChanged;
    }

    public bool IsRentReadyToTake(RentGroupEnum rentGroup) =>
        ringrollService.GetSlotIndexesByRentGroup(rentGroup).TrueForAll(index => GetRentValue(index) >= MaxRentLevel);

    public bool IsRentMaxedOut(int slotIndex) => GetRentValue(slotIndex) == MaxRentLevel;
    public int GetRentValue(int slotIndex) => Profile.GetRentValue(slotIndex);
    public int GetRentSlotsCount(RentGroupEnum rentGroup) => ringrollService.GetSlotIndexesByRentGroup(rentGroup).Count;
    public void ResetRent(RentGroupEnum rentGroup) => SetAllRentsByGroup(rentGroup, 0);

    public void SetAllRentsByGroup(RentGroupEnum rentGroup, int value) =>
        Profile.ResetRents(ringrollService.GetSlotIndexesByRentGroup(rentGroup), value);

    public void ResetRentBySlotIndex(int slotIndex) => Profile.ResetRent(slotIndex);
}
