using Core.RandomValues;
using Core.UI.Popups;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Tooltips;

public sealed class TooltipsInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    TooltipsService? _tooltips;

    protected override void DoInstallStep0()
    {
        var configs = regs.Resolve<IProjectConfigService>()!;
        configs.RegisterDefaultValues(TooltipsConsts.DEFAULT_CONFIGS);
        var pool = new ContentCatalogTemplatesPool(
            new(1, 1, ["tooltips"], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        _tooltips = new(
            new KeyedConfigProxy<TooltipsConfig>(nameof(TooltipsProjectConfigKeyEnum.TooltipsConfig), configs), pool,
            regs.Resolve<IRandomService>()!, LogsService);
        regs.Bind<ITooltipsService>(_tooltips);
        // They lie over everything, and what they explain is covered now.
        regs.Resolve<IEventBus>()!.Subscribe<PopupGameEvents.PopupOpenedEvent>(_ => _tooltips.HideAll(nameof(TooltipTypeEnum.label)));
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Tooltips(regs));
    }

    protected override void DoInstallStep1()
    {
        if (regs.Resolve<IGameCurrencyService>() is { } currencies) currencies.TooltipsService = _tooltips;
        _tooltips!.InitAsync().Forget();
    }
}
