using System.Numerics;
using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Core.Utilities;
using Services.Configuration;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;

/// <summary>How many boosters of one type the player has, and what they are good for.</summary>
public sealed class StatusItemViewModel
{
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
    public void Click() => _tooltipsService.Tell(
        _localizationService.Get(LocalizationConsts.STATUS_TOOLTIP_LAYOUT.FormatWith(Id.ToUpperInvariant())), height: 0.22f,
        _config.Config.ItemTooltipDuration, isAlone: true);

    void OnInventoryChanged(object? sender, InventoryDataChangeResult change)
    {
        if (string.Equals(change.ChangedItem?.Id, Id, StringComparison.OrdinalIgnoreCase)) Changed?.Invoke();
    }
}

/// <summary>One booster. Its icon jumps whenever its number is shown.</summary>
public sealed class StatusItemView : BaseMediatorComponent, IPoolableObject
{
    const float JumpDuration = 0.22f;

    StatusItemViewModel? _viewModel;
    Tween? _attentionAnimation;

    public required BaseButtonEx Button { get; init; }
    public required Transform IconContainer { get; init; }
    public float ChangeAnimationJumpHeight { get; init; } = 20;

    // Outputs for the template.
    public EngineEvent BecameVisible { get; } = new();
    public EngineEvent BecameInvisible { get; } = new();
    public EngineEventString CountChanged { get; } = new();

    /// <summary>With the name of a sprite.</summary>
    public EngineEventString IconNameChanged { get; } = new();

    public EngineEventString ItemIdChanged { get; } = new();
    public EngineEvent BeforeCountAnimation { get; } = new();
    public EngineEvent AfterCountAnimation { get; } = new();

    public void Init(StatusItemViewModel viewModel, IMediator mediator, MediatorComponentId id)
    {
        Disconnect();
        Init(mediator, id);
        _viewModel = viewModel;
        ItemIdChanged.Invoke(viewModel.Id);
        Button.Clicked += viewModel.Click;
        viewModel.Changed += Actualize;
        Actualize();
    }

    public void Actualize()
    {
        if (_viewModel is not { } item) return;
        (item.IsVisible ? BecameVisible : BecameInvisible).Invoke();
        CountChanged.Invoke($"{item.Count}");
        IconNameChanged.Invoke(item.IconSpriteName);
        if (item.Count >= 1) Jump();
    }

    /// <summary>For items that the player does not know of yet.</summary>
    public void HoldBack(int offset) => _viewModel?.SetCountOffset(offset);

    /// <summary>For items that still fly to the panel.</summary>
    public void SetCountOffset(int offset)
    {
        BeforeCountAnimation.Invoke();
        _viewModel?.SetCountOffset(offset);
    }

    public void ResetCountOffset()
    {
        AfterCountAnimation.Invoke();
        _viewModel?.SetCountOffset(0);
    }

    public void OnSpawned() => BecameVisible.Invoke();

    public void OnReturnToPool()
    {
        BecameInvisible.Invoke();
        Disconnect();
    }

    void Jump()
    {
        _attentionAnimation?.Kill();
        IconContainer.LocalPosition = Vector3.Zero;
        _attentionAnimation = IconContainer.MoveLocalTo(ChangeAnimationJumpHeight * Vector3.UnitY, JumpDuration).SetLoops(2, yoyo: true).SetEase(Ease.OutCubic);
    }

    void Disconnect()
    {
        if (_viewModel is not { } item) return;
        Button.Clicked -= item.Click;
        item.Changed -= Actualize;
        _viewModel = null;
    }
}
