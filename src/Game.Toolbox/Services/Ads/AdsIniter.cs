using Core.UI.Layout;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;
using Services.UserInfo;

namespace Services.Ads;

/// <summary>
/// Not among the start-up handlers: with nobody who supplies advertisements, every reward for one would be a present. Needs the rewards and the
/// game's conditions above it.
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
