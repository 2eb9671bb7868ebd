using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

/// <summary>Enters and leaves the root of a mode.</summary>
public abstract class ModeGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IActivity activity) : BaseStateImpl
{
    int _entry;

    protected IStateCommandSwitcher<GameplayStateCommandEnum> CommandSwitcher { get; } = commandSwitcher;

    protected override Task OnEnterStateAsync(StateChangeArgs? args) => EnterModeAsync();

    protected override async Task OnExitStateAsync(StateChangeArgs? args, Action onExitComplete)
    {
        _entry++;
        await activity.SetActiveAsync(false);
        onExitComplete();
    }

    protected async Task EnterModeAsync()
    {
        int entry = ++_entry;
        await activity.SetActiveAsync(true);
        if (activity.IsActive) return;
        // The switch to this mode has to be completed first.
        await MainLoop.NextFrame();
        if (entry == _entry) await OnEnterFailedAsync();
    }

    /// <summary>Sends the player back to the dice board.</summary>
    protected virtual Task OnEnterFailedAsync()
    {
        CommandSwitcher.TryDoCommand(GameplayStateCommandEnum.SwitchToRingroll, null);
        return Task.CompletedTask;
    }
}

/// <summary>Before the first mode.</summary>
public sealed class UninitedGameplayState : BaseStateImpl;

public sealed class RingrollGameplayState(
    IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IRegs regs, IRingrollActivity activity)
    : ModeGameplayState(commandSwitcher, activity)
{
    bool _isSecondTry;

    /// <summary>
    /// There is no other mode to send the player to, so a board that has been initialised is entered once more. If that fails too, the player is
    /// told.
    /// </summary>
    protected override async Task OnEnterFailedAsync()
    {
        if (_isSecondTry || !activity.IsInitCompleted)
        {
            regs.Need<IEventBus>().Fire(new StartupFailedEvent(nameof(GameplayStateEnum.Ringroll)));
            return;
        }
        _isSecondTry = true;
        try { await EnterModeAsync(); }
        finally { _isSecondTry = false; }
    }
}

public sealed class RoomBuildGameplayState(
    IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IRegs regs, IRoomBuildActivity activity)
    : ModeGameplayState(commandSwitcher, activity)
{
    IRoomService RoomService => field ??= regs.Need<IRoomService>();

    /// <summary>The switch doesn't wait until the room has been entered.</summary>
    protected override Task OnEnterStateAsync(StateChangeArgs? args)
    {
        EnterModeAsync().Forget();
        RoomService.RoomIndexChangeEnded += OnRoomIndexChangeEnded;
        return Task.CompletedTask;
    }

    protected override Task OnExitStateAsync(StateChangeArgs? args, Action onExitComplete)
    {
        RoomService.RoomIndexChangeEnded -= OnRoomIndexChangeEnded;
        return base.OnExitStateAsync(args, onExitComplete);
    }

    void OnRoomIndexChangeEnded(RoomChangeParams change) => activity.ResetCameraToDefaults(Vector3.Zero);
}

public sealed class Merge2GameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IM2Activity activity)
    : ModeGameplayState(commandSwitcher, activity);
