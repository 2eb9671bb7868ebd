using Services.Analytics;
using Services.Profile;
using Services.Storage.LocalDatabase;

namespace Services.Retention;

/// <summary>Tells on which day the player has come back.</summary>
public sealed class RetentionAnalyticsPoint : EventBusAnalyticsPoint
{
    readonly ILocalDatabaseService _localDatabase;
    readonly IProfileService _profileService;

    public RetentionAnalyticsPoint(
        IAnalyticsService analyticsService, IEventBus eventBus, ILocalDatabaseService localDatabase, IProfileService profileService)
        : base(analyticsService, eventBus)
    {
        (_localDatabase, _profileService) = (localDatabase, profileService);
        eventBus.Subscribe<RetentionGameEvents.RetentionEvent>(OnReturned);
    }

    void OnReturned(RetentionGameEvents.RetentionEvent returned)
    {
        int session = _localDatabase.GetInt(LocalDatabaseKeys.SESSION_NUMBER, _profileService.GetProfileComponent<CommonProfileComponent>().SessionNumber);
        AnalyticsService.Report(nameof(AnalyticEventTypeEnum.retention_day), _ => new()
        {
            [nameof(AnalyticParameterType.return_day)] = returned.RetentionInfo.ReturnDay,
            [nameof(AnalyticParameterType.session_number)] = session,
        });
    }
}
