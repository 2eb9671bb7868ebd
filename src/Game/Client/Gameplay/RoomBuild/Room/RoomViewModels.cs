using Client.Gameplay.RoomBuild.Room.Lights;
using Client.Gameplay.RoomBuild.Room.StepPointer;
using Client.Gameplay.RoomBuild.Room.Views;
using Client.Gameplay.RoomBuild.Room.Views.Locks;
using Core.Audio;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>The rooms on the screen, each made when it is first asked for and kept for the whole run.</summary>
public sealed class RoomViewModels(
    RoomRecords rooms, ITemplatesPool layouts, ITemplatesPool commonStepViews, IRoomBlockStepViewFactory lockFactory, IRoomPointer pointer, IRegs regs,
    ILogsService logsService)
{
    readonly Dictionary<RoomIdEnum, RoomViewModel> _viewModels = [];

    public IRoomPointer Pointer => pointer;

    /// <summary>Holds the layouts of all rooms.</summary>
    public Transform Container => field ??= new SceneObject("rooms_container").Transform;

    IAudioService Audio => field ??= regs.Need<IAudioService>();
    IGameplayActivity Hub => field ??= regs.Need<IGameplayActivity>();

    /// <summary>Null for a room without configuration.</summary>
    public RoomViewModel? Get(RoomIdEnum roomId, IRoomService roomService)
    {
        if (_viewModels.TryGetValue(roomId, out var viewModel)) return viewModel;
        if (rooms.GetConfig(roomId) is not { } config) return null;
        rooms.Get(roomId);
        viewModel = new(
            roomId, config, layouts, Container, regs.TemplatesPool(logsService, "room_item", roomId.ToString()), regs.Need<ILightService>(),
            Audio, lockFactory, roomService, logsService, commonStepViews);
        return _viewModels[roomId] = viewModel;
    }

    public BaseRoomStepViewModel? FindStep(RoomIdEnum roomId, int step) => _viewModels.GetValueOrDefault(roomId)?.GetItemViewModel(step);

    /// <summary>Moves the pointer to where the next step will be built.</summary>
    public void UpdatePointer()
    {
        if (FindStep(rooms.CurrentId, rooms.Current.BuildStep + 1) is not { } next)
        {
            pointer.SetVisible(false);
            return;
        }
        var mode = Hub.GameplayStateMachine?.CurrentState;
        if (mode == GameplayStateEnum.RoomBuild) pointer.SetVisible(true);
        pointer.UpdatePointer(next.AttentionPointCoords);
    }
}
