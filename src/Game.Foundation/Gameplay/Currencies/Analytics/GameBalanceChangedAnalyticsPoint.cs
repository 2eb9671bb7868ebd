using Services.Analytics;

namespace Gameplay.Currencies.Analytics;

public sealed class GameBalanceChangedAnalyticsPoint : EventBusAnalyticsPoint
{
    public GameBalanceChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameCurrencyGameEvents.SoftCurrencyChangedEvent>(OnChanged);

    void OnChanged(GameCurrencyGameEvents.SoftCurrencyChangedEvent change)
    {
        const string Name = nameof(SoftCurrencyAnalyticEventTypeEnum.soft_currency_changed);
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = new(Name, Describe(change, AnalyticParameterType.value)),
            [AnalyticsTypeEnum.AppMetrica] = new(Name, Describe(change, AnalyticParameterType.delta)),
            [AnalyticsTypeEnum.Firebase] = new(change.Delta < 1 ? FirebaseNames.SpendVirtualCurrency : FirebaseNames.EarnVirtualCurrency,
                Describe(change, AnalyticParameterType.delta)),
        }, addCommonParams: true);
    }

    static Dictionary<string, object?> Describe(GameCurrencyGameEvents.SoftCurrencyChangedEvent change, AnalyticParameterType delta) => new()
    {
        [nameof(AnalyticParameterType.soft_currency)] = change.CurrencyString,
        [nameof(AnalyticParameterType.oldValueInt)] = change.OldValue,
        [delta.ToString()] = change.Delta,
        [nameof(AnalyticParameterType.newValueInt)] = change.NewValue,
        [nameof(AnalyticParameterType.requestPoint)] = change.RequestLocationInfo,
    };
}
