using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Missions;
using Client.Gameplay.Merge2.Orders;
using Services.Analytics;
using static Services.Analytics.AnalyticParameterType;

namespace Client.Gameplay.Merge2.Analytics;

public enum M2AnalyticEventTypeEnum
{
    m2_merge = 0,
    m2_remove = 1,
    m2_add_to_field = 2,
    m2_mission_done = 3,
    m2_order_done = 4,
    m2_level_changed = 5,
}

public static class M2Analytics
{
    /// <summary>Reports all that happens on the merge board. The event bus keeps the points alive.</summary>
    public static void Start(IAnalyticsService analytics, IEventBus events)
    {
        _ = new M2RemoveContentAnalyticsPoint(analytics, events);
        _ = new M2MergeContentAnalyticsPoint(analytics, events);
        _ = new M2LevelChangedAnalyticsPoint(analytics, events);
        _ = new M2ContentAddToFieldAnalyticsPoint(analytics, events);
        _ = new M2MissionCompletedAnalyticsPoint(analytics, events);
        _ = new M2OrderCompletedAnalyticsPoint(analytics, events);
    }
}

/// <summary>Reports one kind of event of the merge board to the usual receivers.</summary>
public abstract class M2AnalyticsPoint<TEvent> : EventBusAnalyticsPoint where TEvent : GameEvent
{
    protected M2AnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus, string name, Func<TEvent, Dictionary<string, object?>> tell)
        : base(analyticsService, eventBus) => eventBus.Subscribe<TEvent>(happened => AnalyticsService.Report(name, _ => tell(happened)));
}

public sealed class M2RemoveContentAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : M2AnalyticsPoint<M2GameEvents.M2RemoveContentEvent>(
    analyticsService, eventBus, nameof(M2AnalyticEventTypeEnum.m2_remove),
    static removed => new() { [nameof(coords)] = removed.Coords, [nameof(content)] = removed.ContentId, [nameof(block)] = removed.BlockLevelString });

public sealed class M2MergeContentAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : M2AnalyticsPoint<M2GameEvents.M2MergeContentEvent>(
    analyticsService, eventBus, nameof(M2AnalyticEventTypeEnum.m2_merge), static merge => new()
    {
        [nameof(content)] = merge.ContentId, [nameof(from)] = merge.FromCellCoords, [nameof(to)] = merge.ToCellCoords, [nameof(target)] = merge.ToCellInfo,
    });

public sealed class M2LevelChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : M2AnalyticsPoint<M2GameEvents.M2LevelChangedEvent>(
    analyticsService, eventBus, nameof(M2AnalyticEventTypeEnum.m2_level_changed), static change => new() { [nameof(level)] = change.LevelIndex });

public sealed class M2ContentAddToFieldAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus)
    : M2AnalyticsPoint<M2GameEvents.M2ContentAddedToFieldEvent>(
        analyticsService, eventBus, nameof(M2AnalyticEventTypeEnum.m2_add_to_field),
        static added => new() { [nameof(coords)] = added.Coords, [nameof(content)] = added.ContentType });
