using Core.Coroutines;
using Core.UI.Screens;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Screens;

public sealed class RingrollUIInitializer(IRegs regs, IRingrollActivity activity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<IRingrollActivityView>(regs, root, "ringroll_ui", "RingrollUI", logsService)
{
    protected override ActivityScreenController<IRingrollActivityView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService) =>
        activity.ActivityScreenController = new(Regs, templatesPool, uiRoot, templateName, coroutineService);
}
