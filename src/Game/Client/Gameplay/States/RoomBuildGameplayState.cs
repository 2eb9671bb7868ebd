using System.Numerics;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

public sealed class RoomBuildGameplayState(
    IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IRegs regs, IRoomBuildActivity activity)
    : ModeGameplayState(commandSwitcher, activity)
{
    IRoomService RoomService => field ??= regs.Resolve<IRoomService>()!;

    /// <summary>The switch is done at once; the room shows itself meanwhile.</summary>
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
