using Client.Gameplay.Ringroll.Profile;
using Services.Database.PooledTemplates;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Rent.Houses;

/// <summary>The rent level of one slot, as its houses show it.</summary>
public sealed class RentHousesViewModel
{
    readonly RentGroupEnum _group;
    readonly ITemplatesPool _housesPool;
    readonly IRentService _rentService;
    RentChangeInfo? _heldChange;
    bool _isLookHeld;

    public RentHousesViewModel(int slotIndex, IProfileService profileService, RentGroupEnum group, ITemplatesPool housesPool, IRentService rentService)
    {
        (SlotIndex, _group, _housesPool, _rentService) = (slotIndex, group, housesPool, rentService);
        profileService.GetProfileComponent<RingrollProfileComponent>().RentChanged += Tell;
    }

    /// <summary>Raised for changes of all slots, not only of this one.</summary>
    public event Action<RentChangeInfo>? Updated;

    public event Action? Hided;

    public int SlotIndex { get; }
    public int MaxRentLevel => _rentService.MaxRentLevel;
    public int CurrentRentLevel => _rentService.GetRentValue(SlotIndex);
    public bool IsRentMaxedOut => _rentService.IsRentMaxedOut(SlotIndex);

    /// <summary>All slots of the colour have the highest level: the next landing pays for all of them.</summary>
    public bool IsReadyToTake => _rentService.IsRentReadyToTake(_group);

    public async Task<IRentHouseView?> GetTemplateAsync(RentHouseTypeEnum houseType) =>
        (await _housesPool.GetInstanceAsync($"house_{houseType}".ToLowerInvariant()))?.Get<IRentHouseView>();

    /// <summary>Takes the houses off the slot; the rent stays.</summary>
    public void Hide() => Hided?.Invoke();

    /// <summary>The whole colour begins anew.</summary>
    public void Reset()
    {
        _rentService.ResetRent(_group);
        Tell(new(RentChangeEnum.Reset, SlotIndex));
    }

    public void ResetRentBySlotIndex(int slotIndex)
    {
        _rentService.ResetRentBySlotIndex(slotIndex);
        Tell(new(RentChangeEnum.Reset, slotIndex));
    }

    /// <summary>While held, the houses stay as they are. Afterwards they show the latest change.</summary>
    public void HoldLook(bool isHeld)
    {
        _isLookHeld = isHeld;
        if (isHeld || _heldChange is not { } change) return;
        _heldChange = null;
        Tell(change);
    }

    void Tell(RentChangeInfo change)
    {
        if (!_isLookHeld) Updated?.Invoke(change);
        else if (change.Concerns(SlotIndex)) _heldChange = change;
    }
}
