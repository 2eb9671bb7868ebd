using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Popups;

/// <summary>Opens popups by id. What follows a popup belongs into the after-hide action of its open parameters.</summary>
public interface IPopupsService
{
    event Action<PopupOpenInfo>? PopupOpened;

    /// <summary>The first prepared popup that has finished appearing and was not closed yet.</summary>
    PopupContainerViewModel? VisiblePopupOrNull { get; }

    /// <summary>Allows these popups to be opened.</summary>
    void RegisterPopupTypes(IReadOnlyCollection<IPopupId>? popupTypes);

    /// <summary>Shows a popup in front of all others as soon as it is prepared.</summary>
    void ShowPopup(IPopupId popupId, PopupOpenParams? openParams, string? uid = null);

    void GetOrPrepare(IPopupId popupId, PopupPrepareCallback? callback, string? uid = null);

    /// <summary>Queues a popup. It holds its command lane until it is hidden.</summary>
    GameCommand ScheduleOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null);

    /// <summary>The command that <see cref="ScheduleOpenCommand"/> would queue, not queued.</summary>
    GameCommand GetPopupOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null);

    DefaultServerCommandRequest OpenPopupByServerRequest(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null);
}
