using Core.UI.Localization;
using Core.UI.Popups;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Navigation;
using Services.Profile;

namespace Services.PushNotifications;

public interface IReturnByPushTapService : IService
{
    void CheckRewardsByPushTap(SingleCallback<CommandResult> callback);
}

/// <summary>When a notification has brought the player back, gives the gift that belongs to it. Each notification gives its gift once.</summary>
public sealed class ReturnByPushTapService(
    IServerService serverService, IPushNotificationsService pushNotificationsService, IProfileService profileService,
    IReadOnlyList<IPushTapRewardApplier> tapRewardAppliers, IGameNavigationService navigation, ServiceInitParams? serviceInitParams,
    ILogsService logsService)
    : Service(serviceInitParams, logsService), IReturnByPushTapService, IGameCommandExecutor
{
    /// <summary>Registry key of the last rewarded notification's time. It is in minutes, because seconds will soon be too many for an int.</summary>
    const string RewardedUntilKey = "PushTapRewardedUntilMinuteInt";

    public void ExecuteCommand(CommandExecutionParams args) => CheckRewardsByPushTap(args.Callback);

    public void CheckRewardsByPushTap(SingleCallback<CommandResult> callback)
    {
        var registry = profileService.GetProfileComponent<RegistryProfileComponent>();
        var tapped = pushNotificationsService.LastTappedNotification;
        LogsService.Info($"lastTappedNotification: {tapped}");
        if (tapped is not { Id: >= 0 and var id, DeliveredAt: { } deliveredAt } || IsRewarded(MinuteOf(deliveredAt), registry.GetInt(RewardedUntilKey, 0))
            || tapRewardAppliers.FirstOrDefault(applier => applier.TryGetReturnConfig(id, out _)) is not { } applier)
        {
            callback.Done(CommandResult.Success);
            return;
        }
        applier.TryApplyTapRewards(id, new(result =>
        {
            // In the same step as the rewards, so that one save holds both.
            if (result == CommandResult.Success) registry.SetInt(RewardedUntilKey, MinuteOf(deliveredAt));
            callback.Done(result);
        }));
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        // A player who taps "Roll" first gets the roll first.
        serverService.TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.CheckRewardsByPushTap),
            new(CommandOrderGroupEnum.MinusFour, CommandOrderEnum.One, CanComeNow: () => navigation.IsOnBoard)));
        return Task.CompletedTask;
    }

    /// <summary>A time that is still to come was noted while the clock was wrong, and stands for that one notification only.</summary>
    static bool IsRewarded(int minute, int rewardedUntil) =>
        minute == rewardedUntil || (minute < rewardedUntil && rewardedUntil <= MinuteOf(DeviceClock.UtcNow));

    static int MinuteOf(DateTime time) => (int)(time.ToUniversalTime().ToUnixTimestamp() / 60);
}

public interface IPushTapRewardApplier
{
    /// <param name="callback">Called once: exactly when the player gets the rewards, or when that fails.</param>
    void TryApplyTapRewards(int lastTappedNotificationId, SingleCallback<CommandResult> callback);

    bool TryGetReturnConfig(int lastTappedNotificationId, out ReturnByPushTapRewardConfig? config);
}

public sealed class ReturnByPushTapRewardApplier(
    IConfigProxy<ReturnByPushTapsConfig> config, ILocalizationService localizationService, IRewardsService rewardsService) : IPushTapRewardApplier
{
    const string PUSH_TAP_REWARD_POPUP_TITLE = "PUSH_TAP_REWARD_POPUP_TITLE";

    public bool TryGetReturnConfig(int lastTappedNotificationId, out ReturnByPushTapRewardConfig? found) =>
        config.Config.TryGetPushTapConfigById(lastTappedNotificationId, out found);

    public void TryApplyTapRewards(int lastTappedNotificationId, SingleCallback<CommandResult> callback)
    {
        if (!TryGetReturnConfig(lastTappedNotificationId, out var found) || found?.Rewards is not { } rewards)
        {
            callback.Done(CommandResult.Fail);
            return;
        }
        rewardsService.Receive(new(
            rewards, $"PushNotificationReward_{lastTappedNotificationId}",
            new(_ => callback.Done(CommandResult.Success), _ => callback.Done(CommandResult.Fail)),
            new GettingRewardsPopupId(), found.ViewSkipSec, PopupReceiveFlowEnum.BeforeApplyAnimation,
            localizationService.Get(PUSH_TAP_REWARD_POPUP_TITLE)));
    }
}

public sealed class ReturnByPushTapServiceInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var applier = new ReturnByPushTapRewardApplier(
            regs.Config<ReturnByPushTapsConfig>(ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig), regs.Need<ILocalizationService>(),
            regs.Need<IRewardsService>());
        var service = new ReturnByPushTapService(
            regs.Need<IServerService>(), regs.Need<IPushNotificationsService>(), regs.Need<IProfileService>(), [applier],
            regs.Need<IGameNavigationService>(), serviceInitParams, LogsService);
        regs.Bind<IReturnByPushTapService>(service);
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.CheckRewardsByPushTap), service);
    }
}
