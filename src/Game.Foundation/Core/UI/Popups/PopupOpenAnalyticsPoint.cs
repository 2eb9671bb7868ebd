using System.Globalization;
using Services.Analytics;

namespace Core.UI.Popups;

/// <summary>Reports each popup that opens, with the place in the game where it did.</summary>
public sealed class PopupOpenAnalyticsPoint : EventBusAnalyticsPoint
{
    readonly IGameContext _gameContext;

    public PopupOpenAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus, IGameContext gameContext) : base(analyticsService, eventBus)
    {
        _gameContext = gameContext;
        eventBus.Subscribe<PopupGameEvents.PopupOpenedEvent>(OnPopupOpened);
    }

    void OnPopupOpened(PopupGameEvents.PopupOpenedEvent opened)
    {
        _gameContext.TryGetValue(nameof(GameContextParameterEnum.location), out object? location);
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = new(nameof(AnalyticEventTypeEnum.popup_opened), new()
            {
                [nameof(AnalyticParameterType.popup_type)] = opened.PopupType,
                [nameof(AnalyticParameterType.location)] = Convert.ToString(location, CultureInfo.InvariantCulture) ?? "",
            }),
            // What this receiver calls a change of screen, by its own names.
            [AnalyticsTypeEnum.Firebase] = new("screen_view", new() { ["screen_name"] = opened.PopupType }),
        }, addCommonParams: true);
    }
}
