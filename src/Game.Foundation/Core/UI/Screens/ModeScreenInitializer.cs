using Core.Coroutines;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;

namespace Core.UI.Screens;

/// <summary>Builds a mode's screen below the mode's root, so that they are shown and hidden together.</summary>
/// <param name="label">The content label of the mode's interface.</param>
/// <param name="screen">The name of the screen's template.</param>
public abstract class ModeScreenInitializer<T>(IRegs regs, Transform root, string label, string screen, ILogsService logsService)
    : InitChainHandler(logsService)
    where T : class, IActivityScreenView
{
    const string RootCanvas = "UI/UIRootCanvas";

    ActivityScreenController<T>? _controller;

    protected IRegs Regs { get; } = regs;

    protected override void OnBind()
    {
        var canvas = Regs.Need<ILocalResourcesService>().Load<Template>(RootCanvas)!.Make();
        canvas.Transform.SetParent(root);
        var pool = new ContentCatalogTemplatesPool(new(1, 1, [label], nameof(MergeMode.Intersection)), Regs.Need<IDatabaseService>(), LogsService);
        _controller = Create(pool, canvas.Get<UIRootComponent>(), screen, Regs.Need<ICoroutineService>());
    }

    /// <summary>Makes the screen's controller, and tells the mode of it.</summary>
    protected abstract ActivityScreenController<T> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService);

    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(_controller!.InitAsync(), args);
}
