using Client.Gameplay.Ringroll.Rewards;

namespace Client.Gameplay.Ringroll.Rent;

/// <summary>
/// Each landing on a rent slot raises its level. Once the whole colour stands at the top, the next landing on any of its slots pays for all of them,
/// and they begin anew.
/// </summary>
public interface IRentService : IAsyncInitializer
{
    int MaxRentLevel { get; }

    IRewardsProvider GetRentRewardsProvider(int slotIndex);

    /// <summary>False when the slot stood at the top already.</summary>
    bool TryIncrement(int slotIndex);

    bool TryIncreaseRentLevel(int slotIndex, int delta);
    bool IsRentReadyToTake(RentGroupEnum rentGroup);
    bool IsRentMaxedOut(int slotIndex);
    int GetRentValue(int slotIndex);
    int GetRentSlotsCount(RentGroupEnum rentGroup);
    void ResetRent(RentGroupEnum rentGroup);
    void SetAllRentsByGroup(RentGroupEnum rentGroup, int value);
    void ResetRentBySlotIndex(int slotIndex);
}
