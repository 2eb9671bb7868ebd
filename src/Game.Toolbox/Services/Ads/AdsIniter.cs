using Core.UI.Layout;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;
using Services.UserInfo;

namespace Services.Ads;

/// <summary>
/// The game doesn't use this handler: it has no advertisement provider, so players would get the rewards for watching advertisements for nothing. If
/// you add it to the start-up handlers, put it after those of the rewards and the game's conditions.
/// </summary>
public sealed class AdsIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(AdsProjectConfigConsts.DEFAULT_CONFIGS);
        var context = new AdsContext(ClientConfigUtils.APP_VERSION, () => regs.Need<IUserInfoService>().DeviceUid);
        regs.Bind<IAdsContext>(context);
        var rules = new AdRunModelsProvider(
            regs.Config<AdsConfig?>(AdsProjectConfigKeyEnum.AdsRunConfig), regs.Need<IGameConditionsService>(), LogsService);
        var ads = new AdsService(
            regs, regs.Resolve<IAdsInitializer>() ?? new PlaceholderAdsInitializer(), context, new AdsStatusService(regs.Need<IProfileService>()), rules,
            serviceInitParams, LogsService);
        regs.Need<CanvasOffsetsProxy>().SetCanvasOffsetProvider(ads);
        regs.Need<IRewardsService>().RegisterApplier(ads);
        regs.Bind<IAdsService>(ads);
    }
}
