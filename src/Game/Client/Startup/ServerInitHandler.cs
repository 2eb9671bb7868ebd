using Client.Gameplay;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild.Room.Switching;
using Client.Gameplay.Tower;
using Core.Cameras;
using Core.UI.Popups;
using Features.Cutscenes;
using Features.Dialogs;
using Features.Tutorials;
using Services.GameControllers;
using Services.Store;

namespace Services.Commands.Server;

public sealed class ServerInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    IEventBus EventBus => regs.Need<IEventBus>();

    protected override void DoInstallStep0()
    {
        var commands = regs.Need<IGameCommandsService>();
        var factory = new ServerCommandExecutorFactory(commands, CreateExecutors(commands), LogsService);
        regs.Bind<IServerService>(new ServerService(new ImmediateServerCommandHandler(factory), LogsService, serviceInitParams));
    }

    /// <summary>One row for each request that carries parameters, added with the feature that has the command.</summary>
    Dictionary<string, IServerCommandRequestExecutor> CreateExecutors(IGameCommandsService commands) => new()
    {
        [nameof(GameCommandEnum.StartCheckOfRoomSwitching)] = new StartCheckOfRoomSwitchingRequestExecutor(commands, EventBus, LogsService),
        [nameof(GameCommandEnum.ExitRoomOfRoomSwitching)] = new ExitRoomOfRoomSwitchingRequestExecutor(commands, regs, EventBus, LogsService),
        [nameof(GameCommandEnum.EnterRoomOfRoomSwitching)] = new EnterRoomOfRoomSwitchingRequestExecutor(commands, regs, EventBus, LogsService),
        [nameof(GameCommandEnum.PostEnterCheckOfRoomSwitching)] = new PostEnterCheckOfRoomSwitchingRequestExecutor(commands, EventBus, LogsService),
        [nameof(GameCommandEnum.StartTower)] = new StartTowerModeRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.StartLuckyBox)] = new StartLuckyBoxModeRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.SwitchGameplayState)] = new SwitchGameplayStateRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.SetControllerVisible)] = new SetControllerVisibleRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.PurchaseRollDice)] = new PurchaseRollDiceRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.HardPurchase)] = new HargPurchseRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.FocusCameraOnCoords)] = new FocusCameraOnCoordsServerRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.ShowDialog)] = new ShowDialogRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.ShowCutscene)] = new ShowCutsceneRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.ShowTutorial)] = new ShowTutorialRequestExecutor(commands, LogsService),
        [nameof(GameCommandEnum.ShowPopup)] = new ShowPopupServerRequestExecutor(commands, LogsService),
    };
}
