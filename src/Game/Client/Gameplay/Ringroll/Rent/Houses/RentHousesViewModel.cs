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

    public RentHousesViewModel(int slotIndex, IProfileService profileService, RentGroupEnum group, ITemplatesPool housesPool, IRentService rentService)
    {
        (SlotIndex, _group, _housesPool, _rentService) = (slotIndex, group, housesPool, rentService);
        profileService.GetProfileComponent<RingrollProfileComponent>().RentChanged += change => Updated?.Invoke(change);
    }

    /// <summary>Tells of every slot.</summary>
    public event Action<RentChangeInfo>? Updated;

    public event Action? Hided;

    public int SlotIndex { get; }
    public int MaxRentLevel => _rentService.MaxRentLevel;
    public int CurrentRentLevel => _rentService.GetRentValue(SlotIndex);
    public bool IsRentMaxedOut => _rentService.IsRentMaxedOut(SlotIndex);

    /// <summary>The whole colour stands at the top: the next landing pays for all of it.</summary>
    public bool IsReadyToTake => _rentService.IsRentReadyToTake(_group);

    public async Task<IRentHouseView?> GetTemplateAsync(RentHouseTypeEnum houseType) =>
        (await _housesPool.GetInstanceAsync($"house_{houseType}".ToLowerInvariant()))?.Get<IRentHouseView>();

    /// <summary>Takes the houses off the slot; the rent stays.</summary>
    public void Hide() => Hided?.Invoke();

    /// <summary>The whole colour begins anew.</summary>
    public void Reset()
    {
        _rentService.ResetRent(_group);
        Updated?.Invoke(new(RentChangeEnum.Reset, SlotIndex));
    }

    public void ResetRentBySlotIndex(int slotIndex)
    {
        _rentService.ResetRentBySlotIndex(slotIndex);
        Updated?.Invoke(new(RentChangeEnum.Reset, slotIndex));
    }
}
