using Core.Coroutines;
using Core.UI.Screens;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Screens;

/// <summary>Builds the board's screen below the board, so that they are shown and hidden together.</summary>
public sealed class RingrollUIInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService) : InitChainHandler(logsService)
{
    const string RootCanvas = "UI/UIRootCanvas", Label = "ringroll_ui", Screen = "RingrollUI";

    protected override void OnBind()
    {
        var canvas = regs.Resolve<ILocalResourcesService>()!.Load<Template>(RootCanvas)!.Make();
        canvas.Transform.SetParent(root);
        var pool = new ContentCatalogTemplatesPool(new(1, 1, [Label], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        activity.ActivityScreenController = new(regs, pool, canvas.Get<UIRootComponent>(), Screen, regs.Resolve<ICoroutineService>()!);
    }

    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(activity.ActivityScreenController.InitAsync(), args);
}
