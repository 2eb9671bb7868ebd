using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Ringroll.Profile;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Database.PooledTemplates;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.InSlotItems;

/// <summary>The item lying on one slot: what it looks like and what it gives.</summary>
public sealed class InSlotItemViewModel(
    ITemplatesPool itemsPool, IProfileService profileService, ILogsService logsService, IInSlotItemsService inSlotItemsService)
{
    /// <summary>Seconds after which a new item is shown even if no flight has arrived with it.</summary>
    const float LongestFlight = 5;

    const float ViewScale = 0.5f;

    readonly RingrollProfileComponent _profile = profileService.GetProfileComponent<RingrollProfileComponent>();
    IInSlotItemContainerView? _container;
    SceneObject? _shown;
    SlotInnerItemData? _itemUnderToken;
    int _slotIndex, _lastUpdate;
    bool _isLookHeld;

    public bool HasInnerItem => _profile.TryGetSlotItem(_slotIndex, out _);
    public bool TryGetInnerItemData([NotNullWhen(true)] out SlotInnerItemData? item) => _profile.TryGetSlotItem(_slotIndex, out item);

    /// <param name="container">Null on a slot that does not show its items; they pay all the same.</param>
    public async Task Init(int slotIndex, IInSlotItemContainerView? container)
    {
        (_slotIndex, _container) = (slotIndex, container);
        _profile.InnerSlotChanged += OnInnerSlotChanged;
        try
        {
            await UpdateAsync();
            Actualize(withAnimation: false);
        }
        catch (Exception error) { logsService.Exception($"The item on slot {slotIndex} can't be shown.", error); }
    }

    /// <summary>Shows the item, or the empty slot.</summary>
    public void Actualize(bool withAnimation) => SetVisible(withAnimation, HasInnerItem);

    /// <inheritdoc cref="IInSlotItemContainerView.Lift"/>
    public void Lift() => _container?.Lift();

    public void SetVisible(bool withAnimation, bool hasInnerItem) => _container?.SetActive(hasInnerItem, withAnimation);

    public List<RewardEntity> GetInslotRewards()
    {
        if (!TryGetInnerItemData(out var item)) return [];
        if (InventoryUtils.IsInventoryItem(item.ContentId) || M2Utils.IsMerge2Item(item.ContentId)) return [new InventoryRewardData(item.ContentId)];
        return item.ContentId.Equals(GameCurrencyConsts.KEY, StringComparison.OrdinalIgnoreCase) ? [inSlotItemsService.GetInslotReward()] : [];
    }

    /// <summary>To be called when the token comes to rest here: the landing pays out the item that lies here now.</summary>
    public void HoldForToken() => _itemUnderToken = TryGetInnerItemData(out var item) ? item : null;

    /// <summary>Removes the item that was paid out, but not one that the payment itself has laid here.</summary>
    public void ClearPaidItem()
    {
        if (TryGetInnerItemData(out var item) && ReferenceEquals(item, _itemUnderToken)) _profile.ClearInnerItem(_slotIndex);
        _itemUnderToken = null;
    }

    /// <summary>While held, an item that has already been paid out stays visible until its reward flies.</summary>
    public void HoldLook(bool isHeld)
    {
        _isLookHeld = isHeld;
        HideFromEmptySlot();
    }

    void HideFromEmptySlot()
    {
        if (!_isLookHeld && !HasInnerItem) _container?.SetActive(false, withAnimation: true, RemoveViewOfEmptySlot);
    }

    void OnInnerSlotChanged(object? sender, InnerItemChangedInfo change)
    {
        if (change.SlotIndex != _slotIndex) return;
        if (change.ChangeType == InventoryChangeTypeEnum.Removed) HideFromEmptySlot();
        else ShowNewItemAsync().Forget();
    }

    /// <summary>Only loads the view. The item appears when its flight arrives, or after <see cref="LongestFlight"/>.</summary>
    async Task ShowNewItemAsync()
    {
        await UpdateAsync();
        int update = _lastUpdate;
        await MainLoop.Seconds(LongestFlight);
        if (update == _lastUpdate) Actualize(withAnimation: true);
    }

    void RemoveViewOfEmptySlot()
    {
        if (!HasInnerItem) UpdateAsync().Forget();
    }

    async Task UpdateAsync()
    {
        int update = ++_lastUpdate;
        string? wanted = TryGetInnerItemData(out var item) && item.ContentId != "" ? item.ContentId.ToLowerInvariant() : null;
        if (_shown.Exists() && _shown.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase)) return;

        itemsPool.ReturnInstanceToPool(_shown);
        _shown = null;
        if (wanted is null || _container is null || await itemsPool.GetInstanceAsync(wanted) is not { } view) return;
        if (update != _lastUpdate)
        {
            // The slot has changed again meanwhile.
            itemsPool.ReturnInstanceToPool(view);
            return;
        }
        view.Get<M2ContentView>()?.SetLookAt(true, true, true);
        view.Transform.SetParent(_container.Container);
        view.Transform.LocalPosition = Vector3.Zero;
        view.Transform.LocalScale = new(ViewScale);
        _shown = view;
    }
}
