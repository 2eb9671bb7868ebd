using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Gameplay.RoomBuild.Room.Switching;

/// <summary>One of the four steps from one room to another. Conditions and scenarios hear of each.</summary>
public abstract class BaseRoomSwitchGameCommand(
    IGameCommandsService commandsService, RoomChangeParams roomChangeArgs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : GameCommand(commandsService, logsService, callback, commandRunArgs)
{
    public override bool IsReady => true;

    protected RoomChangeParams Change { get; } = roomChangeArgs;
    protected IEventBus EventBus { get; } = eventBus;

    protected override bool GetEquals(GameCommand other) =>
        other is BaseRoomSwitchGameCommand command && command.GetType() == GetType()
        && (command.Change.ExitRoomId, command.Change.NextRoomId) == (Change.ExitRoomId, Change.NextRoomId);

    protected void RunEvents(RoomSwitchStepEnum switchRoomStep) =>
        EventBus.Fire(new RoomEvents.RoomSwitchStateChanged(switchRoomStep, Change.ExitRoomId, Change.NextRoomId));

    protected static void SetBoardVisible(bool isVisible)
    {
        var hub = GlobalRegs.Regs.Need<IGameplayActivity>();
        hub.RingrollActivityInst?.SetVisible(isVisible);
        hub.FieldCoverControllerInst?.SetVisible(isVisible, isInstant: true);
    }
}

/// <summary>Only announces the change, so that the story can show its cutscene while the old room is still there.</summary>
public sealed class RoomSwitchGameCommandStep1StartCheck(
    IGameCommandsService commandsService, RoomChangeParams roomChangeArgs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(commandsService, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        RunEvents(RoomSwitchStepEnum.PreCheck);
        Complete(CommandResult.Success);
    }
}

/// <summary>Takes the old room off the screen, and with it the dice board, which stands inside it.</summary>
public sealed class RoomSwitchGameCommandStep2PrevRoomExit(
    IGameCommandsService gameCommandsExecutor, RoomChangeParams roomChangeArgs, IRegs regs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(gameCommandsExecutor, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        SetBoardVisible(false);
        RunEvents(RoomSwitchStepEnum.ExitPrevRoom);
        if (regs.Resolve<IRoomService>()?.GetRoomViewModel(Change.ExitRoomId) is { } room && room.Id != Change.NextRoomId)
        {
            room.Dispose();
            EventBus.Fire(new RoomEvents.RoomExitedEvent(room.Id.ToString(), room.State.ToString(), $"{room.CurrentStep}"));
        }
        Complete(CommandResult.Success);
    }
}

/// <summary>Builds the next room on the screen. If that fails, the dice board comes back without a room.</summary>
public sealed class RoomSwitchGameCommandStep3NextRoomEnter(
    IGameCommandsService gameCommandsExecutor, RoomChangeParams roomChangeArgs, IRegs regs, IEventBus eventBus, ILogsService logsService,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(gameCommandsExecutor, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        RunEvents(RoomSwitchStepEnum.EnterNextRoom);
        EnterAsync().Forget();
    }

    async Task EnterAsync()
    {
        try
        {
            var room = regs.Resolve<IRoomService>()?.GetRoomViewModel(Change.NextRoomId)
                ?? throw new InvalidOperationException("It is not configured.");
            await room.InitAsync(null);
            Complete(CommandResult.Success);
        }
        catch (Exception error)
        {
            LogsService.Exception($"The room \"{Change.NextRoomId}\" can't be shown: {error.Message}", error);
            Complete(CommandResult.Fail);
        }
    }
}

/// <summary>Brings the dice board back.</summary>
public sealed class RoomSwitchGameCommandStep4CompleteCheck(
    IGameCommandsService commandsService, RoomChangeParams roomChangeArgs, ILogsService logsService, IEventBus eventBus,
    SingleCallback<CommandResult>? callback, CommandRunParams commandRunArgs)
    : BaseRoomSwitchGameCommand(commandsService, roomChangeArgs, eventBus, logsService, callback, commandRunArgs)
{
    protected override void AfterStart()
    {
        SetBoardVisible(true);
        RunEvents(RoomSwitchStepEnum.PostCheck);
        Complete(CommandResult.Success);
    }
}

/// <summary>Base of the four: a request without a room stands for a change from none to none.</summary>
public abstract class RoomSwitchRequestExecutor(IGameCommandsService commands, ILogsService logsService) : ServerRequestExecutor(commands, logsService)
{
    protected sealed override GameCommand CreateCommand(ServerCommandRequest request) =>
        CreateCommand(request, request.Get<RoomChangeParams>(CommandParamEnum.RoomSwitchParamsObject));

    protected abstract GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change);
}

public sealed class StartCheckOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep1StartCheck(GameCommandsService, change, eventBus, LogsService, request.Callback, request.RunArgs);
}

public sealed class ExitRoomOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IRegs regs, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep2PrevRoomExit(GameCommandsService, change, regs, eventBus, LogsService, request.Callback, request.RunArgs);
}

public sealed class EnterRoomOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IRegs regs, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep3NextRoomEnter(GameCommandsService, change, regs, eventBus, LogsService, request.Callback, request.RunArgs);
}

public sealed class PostEnterCheckOfRoomSwitchingRequestExecutor(IGameCommandsService commands, IEventBus eventBus, ILogsService logsService)
    : RoomSwitchRequestExecutor(commands, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request, RoomChangeParams change) =>
        new RoomSwitchGameCommandStep4CompleteCheck(GameCommandsService, change, LogsService, eventBus, request.Callback, request.RunArgs);
}
