using System.Numerics;
using Client.Gameplay.RoomBuild.Room.Data;
using Core.Animations.State;
using Services.JsonSerialization;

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

[JsonByName]
public enum RoomItemChangeSourceEnum
{
    /// <summary>The room is being shown.</summary>
    Init = 0,

    /// <summary>A step has changed while the player is looking.</summary>
    StepChange = 1,
}

[JsonByName]
public enum BuildRoomItemStateEnum
{
    Broken = 0,
    Ready = 10,
}
