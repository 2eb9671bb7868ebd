using Core.Coroutines;
using Core.UI.Screens;
using Gameplay.Currencies;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.UIs;

public sealed class BuildingUIInitializer(IRegs regs, RoomBuildActivity roomBuildActivity, Transform root, ILogsService logsService)
    : ModeScreenInitializer<IRoomBuildActivityView>(regs, root, "room_build_ui", "RoomBuildUI", logsService)
{
    protected override ActivityScreenController<IRoomBuildActivityView> Create(
        ITemplatesPool templatesPool, UIRootComponent? uiRoot, string templateName, ICoroutineService coroutineService)
    {
        var screen = new RoomBuildActivityScreenController(
            roomBuildActivity, Regs, templatesPool, uiRoot, templateName, coroutineService, Regs.Resolve<IGameCurrencyService>()!,
            LogsService);
        roomBuildActivity.ActivityScreen = screen;
        return screen;
    }
}
