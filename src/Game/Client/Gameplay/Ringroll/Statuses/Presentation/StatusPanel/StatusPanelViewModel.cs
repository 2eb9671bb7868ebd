using Core.Patterns.Mediators;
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
