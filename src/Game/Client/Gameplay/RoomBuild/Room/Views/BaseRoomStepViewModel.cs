using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Data;
using Core.UI.Animations;

namespace Client.Gameplay.RoomBuild.Room.Views;

/// <summary>One step of a room on the screen.</summary>
public abstract class BaseRoomStepViewModel(RoomStepConfig config, RoomViewModel roomViewModel)
{
    BuildRoomItemStateEnum? _prevState;

    public int Step => config.Step;
    public RoomStepTypeEnum StepType => config.StepType;

    public abstract Vector3 WorldCoordsOfView { get; }

    /// <summary>What the pointer and the camera aim at.</summary>
    public abstract Vector3 AttentionPointCoords { get; }

    public virtual IAnimatorProxy? AnimatorProxy => null;
    public virtual Transform? ViewTransform => null;

    protected RoomViewModel RoomViewModel => roomViewModel;

    public void UpdateState(RoomItemChangeSourceEnum source)
    {
        var state = roomViewModel.GetItemState(Step);
        if (_prevState == state) return;
        _prevState = state;
        AfterUpdateState(state, source);
    }

    public void Dispose() => AfterDispose();

    protected abstract void AfterUpdateState(BuildRoomItemStateEnum state, RoomItemChangeSourceEnum source);
    protected abstract void AfterDispose();
}
