using Core.UI.Popups;
using Services.AppLinks;
using Services.Commands;
using Services.Configuration;

namespace Features.ForceUpdate;

/// <summary>READY when this version may be played.</summary>
public interface IForceUpdateService : IService;

public sealed class ForceUpdateService(
    IPopupsService popupsService, IUrlService urlService, IConfigProxy<ForceUpdateConfig> config, string currentAppVersion,
    ServiceInitParams? serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IForceUpdateService
{
    protected override Task InitAsyncInternal()
    {
        var current = new AppVersion(currentAppVersion);
        var rule = config.Config.UpdateRules?.FirstOrDefault(rule => rule.VersionsToUpdate.Any(version => new AppVersion(version).IsSameAs(current)));
        switch (rule?.GetUpdateRuleValue())
        {
            case UpdateRuleEnum.ForceUpdate:
                OpenUpdatePopup();
                Cancel();
                break;
            case UpdateRuleEnum.RecommendUpdate:
                LogsService.Info("There is a newer version.");
                Ready();
                break;
            case UpdateRuleEnum.None or null:
                Ready();
                break;
            default:
                throw new InvalidOperationException($"There is no update rule \"{rule.UpdateRule}\".");
        }
        return Task.CompletedTask;
    }

    /// <summary>It never closes, and so keeps everything else from going on.</summary>
    void OpenUpdatePopup() => popupsService.OpenPopupByServerRequest(
        new ForceUpdatePopupId(), new ForceUpdatePopupOpenParams(urlService.ThisAppUrl) { IsAboveAll = true },
        new(CommandOrderGroupEnum.SystemAndInit, CommandOrderEnum.MinusTwoHundreds, CommandAddRuleEnum.SkipIfExists));
}

public sealed class ForceUpdateIniter(IRegs regs, ILogsService logsService, string appVersion, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(ForceUpdateConsts.DEFAULT_CONFIGS);
        regs.Bind<IForceUpdateService>(new ForceUpdateService(
            regs.Need<IPopupsService>(), regs.Need<IUrlService>(), regs.Config<ForceUpdateConfig>(ForceUpdateProjectConfigKeyEnum.ForceUpdate), appVersion,
            serviceInitParams, LogsService));
    }
}
