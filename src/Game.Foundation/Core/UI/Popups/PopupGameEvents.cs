using System.Globalization;
using Services.Analytics;

namespace Core.UI.Popups;

public static class PopupGameEvents
{
    public sealed class PopupOpenedEvent(string popupType) : GameEvent
    {
        public string PopupType { get; } = popupType;
    }

    public sealed class PopupStateChanged(string scopeName, PopupStateChangeEnum changeType) : GameEvent
    {
        /// <summary>The popup's id.</summary>
        public string ScopeName { get; } = scopeName;

        public PopupStateChangeEnum ChangeType { get; } = changeType;
    }
}

/// <summary>The steps in the life of a popup, as the event bus tells them.</summary>
public enum PopupStateChangeEnum
{
    None = 0,
    BeforeShowCalled = 1,
    AfterShowCalled = 2,
    AfterAppearAnimationEnd = 3,
    BeforeHide = 10,
    AfterHide = 11,
    AfterHideAnimationEnd = 12,
}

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
            // This analytics service has its own names for a change of screen.
            [AnalyticsTypeEnum.Firebase] = new("screen_view", new() { ["screen_name"] = opened.PopupType }),
        }, addCommonParams: true);
    }
}
