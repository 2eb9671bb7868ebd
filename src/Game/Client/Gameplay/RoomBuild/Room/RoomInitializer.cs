using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.RoomBuild.Conditions;
using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.StepPointer;
using Client.Gameplay.RoomBuild.Room.Switching;
using Client.Gameplay.RoomBuild.Room.Views.Locks;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>Creates the room service, and also the service that describes the dice board's slots, because that asks which room is shown.</summary>
public sealed class RoomInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<RoomStepConfig>(new RoomStepConfigConverter());
        RoomConditions.Register(LogsService);
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(RoomConsts.DEFAULT_CONFIGS);
        foreach (string gap in RoomConsts.Gaps) LogsService.Error(gap);
        var rooms = CreateRoomService();
        regs.Bind<IRoomService>(rooms);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Rooms(rooms));

        var field = regs.Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField);
        regs.Bind<IRingrollService>(new RingrollService(() => field.Config.GetFieldPreset(rooms.CurrentRoomId)));

        var commands = regs.Need<IGameCommandsService>();
        commands.RegisterExecutor(nameof(GameCommandEnum.CompleteRoom), rooms);
        commands.RegisterExecutor(nameof(GameCommandEnum.TryBuildRoomStep), rooms);
    }

    protected override void DoInstallStep1() => regs.Need<IRoomService>().InitAsync().Forget();

    RoomService CreateRoomService()
    {
        var lifecycle = regs.Need<IEngineLifecycle>();
        var rooms = new RoomRecords(
            regs.Need<IProfileService>(), regs.Config<RoomPresetsConfig>(RoomProjectConfigKeyEnum.Rooms),
            regs.Config<RoomsOrderConfig>(RoomProjectConfigKeyEnum.RoomsOrder));
        var pointer = new RoomPointer(
            regs.Config<RoomPointerConfig>(RoomProjectConfigKeyEnum.RoomPointer), regs.TemplatesPool(LogsService, "room_pointer_view"), lifecycle);
        var views = new RoomViewModels(
            rooms, regs.TemplatesPool(LogsService, RoomConsts.LAYOUT_LABEL), regs.TemplatesPool(LogsService, "room_common"),
            new RoomBlockStepViewFactory(regs.TemplatesPool(LogsService, "lock_view"), LogsService, regs), pointer, regs, LogsService);
        var switcher = new RoomSwitcher(
            rooms, regs.Config<RoomsCommonConfig>(RoomProjectConfigKeyEnum.RoomsCommonConfig), regs.Need<IServerService>(), regs.Need<IEventBus>(),
            lifecycle, LogsService);
        return new(
            rooms, new(rooms, regs.Need<IGameCurrencyService>()), views, switcher,
            regs.Config<RewardsByIntId>(RoomProjectConfigKeyEnum.Economy_RoomRewards), regs, serviceInitArgs, LogsService);
    }
}

/// <summary>The hub's step that shows the room in which the dice board stands.</summary>
public sealed class RoomStartInitChainHandler(IRoomService roomService, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => PassOnAfter(roomService.StartAsync(), args);
}

public sealed class DebugPanelConfigurer_Rooms(IRoomService roomService) : DebugPanelConfigurer
{
    protected override string ROOT => "Rooms/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("Room STEP +1", () => roomService.TryChangeRoomStep(1));
        Add("Room STEP -1", () => roomService.TryChangeRoomStep(-1));
        Add("Room INDEX +1", () => roomService.TryChangeRoomIndex(1, null));
        Add("Room INDEX -1", () => roomService.TryChangeRoomIndex(-1, null));

        void Add(string name, Action action) => console.AddAction(ROOT, name, () => name, action);
    }
}
