using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Core.Coroutines;
using Core.Input;
using Core.Probabilities;
using Core.UI.Localization;
using Core.UI.Tooltips;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.FieldCover;

/// <summary>The step of the hub's start-up that closes the middle of the board.</summary>
public sealed class FieldCoverInitializer(IRegs regs, Transform root, IProjectConfigService configs, ILogsService logsService) : InitChainHandler(logsService)
{
    FieldCoverController? _cover;

    protected override void OnBind()
    {
        // The grid belongs to the merge board, which may not have been asked for yet.
        configs.RegisterDefaultValues(M2Consts.DEFAULT_CONFIGS);
        var pool = new ContentCatalogTemplatesPool(
            new(64, 1, ["ringroll_cell_cover"], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        _cover = new(
            root, regs.Resolve<IRingrollFieldInfoProvider>()!, new KeyedConfigProxy<M2FieldConfig>(nameof(M2ProjectConfigKeyEnum.M2FieldConfig), configs),
            new KeyedConfigProxy<ProbableRewardsConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_FieldCoverClickConfig), configs),
            new KeyedConfigProxy<FieldCoverClickConfig>(nameof(RingrollProjectConfigKeyEnum.FieldCoverClickConfig), configs), pool,
            regs.Resolve<ICoroutineService>()!, regs.Resolve<IInputService>()!, regs.Resolve<IProbabilityService>()!, regs.Resolve<IRewardsService>()!,
            regs.Resolve<ITooltipsService>()!, regs.Resolve<ILocalizationService>()!);
        regs.Bind<IFieldCoverController>(_cover);
    }

    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(LayOutAsync(), args);

    async Task LayOutAsync()
    {
        await _cover!.InitAsync();
        _cover.SetVisible(true, isInstant: false);
    }
}
