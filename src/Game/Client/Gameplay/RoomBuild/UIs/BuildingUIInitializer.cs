using Core.Coroutines;
using Core.UI.Screens;
using Gameplay.Currencies;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>Builds the mode's screen below its root, so that they are shown and hidden together.</summary>
public sealed class BuildingUIInitializer(IRegs regs, RoomBuildActivity roomBuildActivity, Transform root, ILogsService logsService)
    : InitChainHandler(logsService)
{
    const string RootCanvas = "UI/UIRootCanvas", Label = "room_build_ui", Screen = "RoomBuildUI";

    RoomBuildActivityScreenController? _screen;

    protected override void OnBind()
    {
        var canvas = regs.Resolve<ILocalResourcesService>()!.Load<Template>(RootCanvas)!.Make();
        canvas.Transform.SetParent(root);
        var pool = new ContentCatalogTemplatesPool(new(1, 1, [Label], nameof(MergeMode.Intersection)), regs.Resolve<IDatabaseService>()!, LogsService);
        _screen = new(
            roomBuildActivity, regs, pool, canvas.Get<UIRootComponent>(), Screen, regs.Resolve<ICoroutineService>()!, regs.Resolve<IGameCurrencyService>()!,
            LogsService);
        roomBuildActivity.ActivityScreen = _screen;
    }

    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(_screen!.InitAsync(), args);
}
