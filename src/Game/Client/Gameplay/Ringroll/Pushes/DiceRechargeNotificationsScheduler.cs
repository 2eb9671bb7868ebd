using Core.UI.Localization;
using Core.Utilities;
using Gameplay.Currencies;
using Services.Configuration;
using Services.PushNotifications;

namespace Client.Gameplay.Ringroll.Pushes;

public sealed class BalanceRechargePushSchedulerConfig(string balanceRechargeCurrency, PushNotificationConfig[]? pushConfigs)
    : PushSchedulerConfig(PushSchedulerGroupEnum.DiceRecharge, pushConfigs)
{
    public BalanceRechargePushSchedulerConfig() : this("", null) { }

    /// <summary>The currency that refills by itself.</summary>
    public string BalanceRechargeCurrency { get; private set; } = balanceRechargeCurrency;
}

/// <summary>Tells when the dice are full again, and reminds of them on the next two days.</summary>
public sealed class DiceRechargeNotificationsScheduler : EventBasedNotificationsScheduler
{
    readonly IConfigProxy<ReturnByPushTapsConfig> _returnConfig;

    public DiceRechargeNotificationsScheduler(
        IEventBus eventBus, ILazy<IPushNotificationsService> pushNotificationsService, ILocalizationService localizationService,
        IConfigProxy<PushSchedulersConfig> config, IConfigProxy<ReturnByPushTapsConfig> returnConfig)
        : base(eventBus, pushNotificationsService, localizationService, config)
    {
        _returnConfig = returnConfig;
        eventBus.Subscribe<GameCurrencyGameEvents.SoftCurrencyChangedEvent>(OnBalanceChanged);
    }

    void OnBalanceChanged(GameCurrencyGameEvents.SoftCurrencyChangedEvent change)
    {
        if (GetPlan<BalanceRechargePushSchedulerConfig>(PushSchedulerGroupEnum.DiceRecharge) is not { } plan) return;
        if (change.CurrencyString != plan.BalanceRechargeCurrency) return;
        if (change.RechargeInfo is not { IsMaxedOut: false, ElapsedBalanceToRecharge: > 0 and var missing, ElapsedToFullyRechargeMinutes: var minutes }) return;
        foreach (var push in plan.PushConfigs)
        {
            string title = LocalizationService.Get(push.Title ?? "").FormatSafely(missing);
            SchedulePush(0, minutes, push, title, _returnConfig.Config.TellReward(push.Id, LocalizationService.Get(push.Body ?? "")));
        }
    }
}
