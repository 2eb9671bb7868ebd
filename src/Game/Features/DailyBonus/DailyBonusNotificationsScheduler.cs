using Core.UI.Localization;
using Core.Utilities;
using Services.Configuration;
using Services.PushNotifications;

namespace Features.DailyBonus;

public sealed class DailyBonusPushSchedulerConfig(PushNotificationConfig[]? pushConfigs) : PushSchedulerConfig(PushSchedulerGroupEnum.DailyBonus, pushConfigs)
{
    public DailyBonusPushSchedulerConfig() : this(null) { }
}

/// <summary>Invites the player back as soon as the day that they have claimed is over.</summary>
public sealed class DailyBonusNotificationsScheduler : EventBasedNotificationsScheduler
{
    public DailyBonusNotificationsScheduler(
        IEventBus eventBus, ILazy<IPushNotificationsService> pushNotificationsService, ILocalizationService localizationService,
        IConfigProxy<PushSchedulersConfig> config) : base(eventBus, pushNotificationsService, localizationService, config) =>
        eventBus.Subscribe<DailyBonusGameEvents.DailyBonusClaimedEvent>(OnClaimed);

    void OnClaimed(DailyBonusGameEvents.DailyBonusClaimedEvent claimed)
    {
        if (GetPlan<DailyBonusPushSchedulerConfig>(PushSchedulerGroupEnum.DailyBonus) is not { } plan) return;
        foreach (var push in plan.PushConfigs)
            SchedulePush(
                0, claimed.ElapsedToNextDailyBonusSec / 60, push,
                LocalizationService.Get(push.Title ?? "").FormatSafely(claimed.GetRewardPrettyString),
                LocalizationService.Get(push.Body ?? ""));
    }
}
