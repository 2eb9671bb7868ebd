using System.Numerics;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Services.Configuration;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;

/// <summary>How many boosters of one type the player has, and what they are good for.</summary>
public sealed class StatusItemViewModel
{
    /// <summary>Shares of the screen's width and height.</summary>
    static readonly Vector2 TooltipPlace = new(0.5f, 0.22f);

    readonly IInventoryService _inventoryService;
    readonly IConfigProxy<StatusPanelConfig> _config;
    readonly ILocalizationService _localizationService;
    readonly ITooltipsService _tooltipsService;
    int _countOffset;

    public StatusItemViewModel(
        InventoryItemTypeEnum itemType, IInventoryService inventoryService, IConfigProxy<StatusPanelConfig> config,
        ILocalizationService localizationService, ITooltipsService tooltipsService)
    {
        (_inventoryService, _config, _localizationService, _tooltipsService) = (inventoryService, config, localizationService, tooltipsService);
        Id = itemType.ToString();
        inventoryService.Changed += OnInventoryChanged;
    }

    public event Action? Changed;

    public string Id { get; }
    public string IconSpriteName => Id;
    public InventoryItemData InventoryItemData => _inventoryService.GetInventoryItem(Id, out _);
    public int Count => InventoryItemData.Count + _countOffset;
    public bool IsVisible => Count > 0;

    public void Actualize() => Changed?.Invoke();

    /// <summary>Shifts what is shown: an item that still flies is not on the panel yet.</summary>
    public void SetCountOffset(int offset)
    {
        _countOffset = offset;
        Changed?.Invoke();
    }

    /// <summary>Explains the booster.</summary>
    public void Click() => _tooltipsService.ShowTooltip(new TextOnlyTooltipShowParams(
        _localizationService.Get($"STATUS_TOOLTIP_{Id}".ToUpperInvariant()), TooltipTypeEnum.label,
        new(Screen.Size * TooltipPlace, 0), size: 2, _config.Config.ItemTooltipDuration, hideOtherSameType: true));

    void OnInventoryChanged(object? sender, InventoryDataChangeResult change)
    {
        if (string.Equals(change.ChangedItem?.Id, Id, StringComparison.OrdinalIgnoreCase)) Changed?.Invoke();
    }
}
