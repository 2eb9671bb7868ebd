using Core.Patterns.Mediators;
using Core.Patterns.Pools;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Services.Configuration;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;

public sealed class StatusPanelViewModel(
    IStatusesService statusesService, IConfigProxy<StatusPanelConfig> config, StatusPanelView view, ILocalizationService localizationService,
    ITooltipsService tooltipsService, IInventoryService inventoryService)
{
    /// <summary>By item id, in the order of display.</summary>
    public IReadOnlyDictionary<string, StatusItemViewModel> ItemViewModels { get; } = statusesService.AllStatusTypes
        .Select(type => new StatusItemViewModel(type, inventoryService, config, localizationService, tooltipsService))
        .ToDictionary(item => item.Id);

    public void Init(IMediator mediator) => view.Init(this, mediator, new(MediatorConsts.StatusPanelViewId));
}

/// <summary>The column of boosters.</summary>
public sealed class StatusPanelView : VisibleBaseMediatorComponent
{
    StatusPanelViewModel? _viewModel;
    LocalPool<string, StatusItemView>? _itemViews;

    /// <summary>Those that the template has placed; the first one is copied when there are more boosters.</summary>
    public required IReadOnlyList<StatusItemView> StatusItemViews { get; init; }

    public void Init(StatusPanelViewModel viewModel, IMediator mediator, MediatorComponentId id)
    {
        Init(mediator, id);
        _viewModel = viewModel;
        RebuildViews();
    }

    public void RebuildViews()
    {
        _itemViews ??= new(StatusItemViews.Reverse(), MakeItemView);
        _itemViews.ReturnAllToPool();
        foreach (var (id, item) in _viewModel!.ItemViewModels) _itemViews.GetById(id)!.Init(item, Mediator!, new(id));
    }

    StatusItemView MakeItemView() => StatusItemViews[0].SceneObject.Clone().Get<StatusItemView>()!;
}
