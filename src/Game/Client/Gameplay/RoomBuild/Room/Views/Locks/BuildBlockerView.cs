using System.Numerics;
using Core.Animations.State;
using Core.Audio;
using Core.UI;
using Services.WorldInteractions;

namespace Client.Gameplay.RoomBuild.Room.Views.Locks;

public interface IBuildBlockerView : IClickable, ITransformView, IDisposable
{
    IAnimatorProxy? ThisAnimatorProxy { get; }
    void Init(BlockerRoomStepViewModel viewModel);
    void SetState(BuildBlockerStateEnum state);
}

/// <summary>A lock in the room. Both its looks are there; one of them is shrunk to nothing.</summary>
public sealed class BuildBlockerView : SceneBehaviourEx, IBuildBlockerView
{
    static readonly AnimationRunParams Shake = new("Shake", 1, 0, 0.4f);

    BuildBlockerStateEnum _blockerState;

    public event Action? ClickedEvent;

    public required AnimatorProxy AnimatorProxy { get; init; }
    public required BoxCollider Collider { get; init; }
    public required Transform ActiveView { get; init; }
    public required Transform FrozenView { get; init; }
    public AudioComponent? AudioComponent { get; init; }

    // Outputs for the template.
    public EngineEvent Clicked { get; } = new();
    public EngineEvent Updated { get; } = new();
    public EngineEvent ActiveStateEntered { get; } = new();
    public EngineEvent FrozenStateEntered { get; } = new();

    public IAnimatorProxy? ThisAnimatorProxy => AnimatorProxy.OrNull();

    public void Init(BlockerRoomStepViewModel viewModel)
    {
        _blockerState = BuildBlockerStateEnum.None;
        Updated.Invoke();
    }

    public void SetState(BuildBlockerStateEnum state)
    {
        if (_blockerState == state) return;
        _blockerState = state;
        if (state == BuildBlockerStateEnum.None) return;
        bool isActive = state == BuildBlockerStateEnum.Active;
        ActiveView.LocalScale = isActive ? Vector3.One : Vector3.Zero;
        FrozenView.LocalScale = isActive ? Vector3.Zero : Vector3.One;
        (isActive ? ActiveStateEntered : FrozenStateEntered).Invoke();
    }

    public void SetInteractive(bool isInteractive) => Collider.Enabled = isInteractive;

    public void Click()
    {
        AnimatorProxy.Play(Shake);
        AudioComponent?.PlaySound("lock_click");
        Clicked.Invoke();
        ClickedEvent?.Invoke();
    }

    public void Dispose() { }
}
