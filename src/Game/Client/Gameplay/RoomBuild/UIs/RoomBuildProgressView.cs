using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.UI;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>How much of the room is built.</summary>
public sealed class RoomBuildProgressView : SceneBehaviourEx
{
    IRoomService? _roomService;

    /// <summary>"5/15".</summary>
    public EngineEventString ProgressChanged { get; } = new();

    /// <summary>0 to 1.</summary>
    public EngineEventFloat ProgressNormalizedChanged { get; } = new();

    protected override void OnCreated()
    {
        _roomService = GlobalRegs.Regs.Resolve<IRoomService>()!;
        _roomService.RoomStepChanged += OnRoomStepChanged;
        _roomService.RoomIndexChangeEnded += OnRoomIndexChangeEnded;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        if (_roomService is null) return;
        _roomService.RoomStepChanged -= OnRoomStepChanged;
        _roomService.RoomIndexChangeEnded -= OnRoomIndexChangeEnded;
    }

    void OnRoomStepChanged(RoomStepChangeInfo info) => Refresh();
    void OnRoomIndexChangeEnded(RoomChangeParams change) => Refresh();

    void Refresh()
    {
        int built = _roomService!.SelectedRoomBuildStep, all = _roomService.CurrentRoomMaxBuildStep;
        ProgressChanged.Invoke($"{built}/{all}");
        ProgressNormalizedChanged.Invoke((float)built / all);
    }
}
