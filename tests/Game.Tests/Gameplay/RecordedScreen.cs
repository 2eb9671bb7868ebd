using Core.Common;
using Core.ServiceFramework;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Tooltips;
using Services.Commands;
using Services.Commands.Server;

namespace Game.Tests.Gameplay;

/// <summary>Stands in for all that shows something, and writes down what the player would see.</summary>
sealed class RecordedScreen() : Service(null, null), IPopupsService, IFlyService, ITooltipsService, ILocalizationService, IServerService
{
    public List<string> Seen { get; } = [];

    /// <summary>Those that are open, the latest last.</summary>
    public List<PopupOpenParams> Popups { get; } = [];

    /// <summary>As if a template were missing.</summary>
    public bool CanOpenPopups { get; set; } = true;

    public event Action<PopupOpenInfo>? PopupOpened { add { } remove { } }
    public PopupContainerViewModel? VisiblePopupOrNull => null;

    public void ShowPopup(IPopupId popupId, PopupOpenParams? openParams, string? uid = null)
    {
        openParams ??= new();
        if (!CanOpenPopups)
        {
            openParams.AfterHide();
            return;
        }
        Seen.Add($"popup {popupId.PopupId}");
        Popups.Add(openParams);
    }

    public void ClosePopup()
    {
        var popup = Popups[^1];
        Popups.Remove(popup);
        popup.BeforeHide(popup, null!);
        popup.AfterHide();
    }

    public DefaultServerCommandRequest OpenPopupByServerRequest(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback = null, string? uid = null)
    {
        openParams.AddAfterHide(() => callback?.Done(CommandResult.Success));
        ShowPopup(popupId, openParams, uid);
        return new(nameof(GameCommandEnum.ShowPopup), runParams, callback);
    }

    public bool TryRequest(ServerCommandRequest request)
    {
        Seen.Add($"{request.CommandName} {string.Join(' ', request.Parameters.Values)}");
        return true;
    }

    public string Get(string? key, string? fallback = null, bool ignoreCase = true) => fallback ?? key ?? "";

    public void ShowTooltip(TooltipShowParams args) => Seen.Add($"tooltip {(args as TextOnlyTooltipShowParams)?.Text}");

    public void Fly(FlyParams args) => Seen.Add($"fly {args.Count} {args.Id} to {args.AttractorType}{args.AttractorId}");
    public float GetDefaultFlyDuration() => 1;

    void IFlyService.Register(IFlyAttractor attractor) { }
    IFlyAttractor? IFlyService.GetRegisteredFlyAttractor(string attractorType, string? attractorId) => null;
    protected override Task InitAsyncInternal() => Task.CompletedTask;

    void IPopupsService.RegisterPopupTypes(IReadOnlyCollection<IPopupId>? popupTypes) { }
    void IPopupsService.GetOrPrepare(IPopupId popupId, PopupPrepareCallback? callback, string? uid) => throw new NotSupportedException();
    GameCommand IPopupsService.ScheduleOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback, string? uid) =>
        throw new NotSupportedException();

    GameCommand IPopupsService.GetPopupOpenCommand(
        IPopupId popupId, PopupOpenParams openParams, CommandRunParams runParams, SingleCallback<CommandResult>? callback, string? uid) =>
        throw new NotSupportedException();
}
