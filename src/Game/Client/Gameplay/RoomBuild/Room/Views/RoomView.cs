using System.Numerics;
using Core.UI;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.RoomBuild.Room.Views;

/// <summary>The layout of a room: its places, its light, its walls and floor.</summary>
public interface IRoomView
{
    IReadOnlyList<Transform> SlotTransforms { get; }

    /// <summary>One for each step.</summary>
    IReadOnlyList<RoomItemContainer> ItemContainers { get; }

    Transform LightRoot { get; }

    void Init(RoomViewModel roomViewModel, Transform root, ITemplatesPool roomViewProvider, ITemplatesPool itemObjectProvider, Vector3 roomCoords);

    /// <summary>Returns the layout to its pool.</summary>
    void Dispose();

    void ShowRoomCompleteAnimation(RoomCompleteAnimationParams args);
}

/// <summary>All items hop, one after the other.</summary>
/// <param name="TotalDuration">Seconds over which their starts are spread.</param>
/// <param name="OneItemAnimDuration">Seconds.</param>
/// <param name="OnAnimationEnd">When the last one has landed.</param>
public sealed record RoomCompleteAnimationParams(float TotalDuration, float OneItemAnimDuration, Action? OnAnimationEnd = null)
{
    public void AnimationEnd() => OnAnimationEnd?.Invoke();
}

public sealed class RoomView : SceneBehaviourEx, IRoomView
{
    RoomViewModel? _viewModel;
    ITemplatesPool? _roomViewProvider;
    Sequence? _completing;

    public required IReadOnlyList<Transform> SlotTransforms { get; init; }
    public required IReadOnlyList<RoomItemContainer> ItemContainers { get; init; }
    public required Transform LightRoot { get; init; }
    public Particles? CompleteRoomFx { get; init; }

    /// <summary>For the template: where the item of the latest step stands. Not raised for a room's last two steps.</summary>
    public EngineEventVector3 Updated { get; } = new();

    /// <summary>For the template: all items hop, for this many seconds.</summary>
    public EngineEventFloat CompleteAnimationStarted { get; } = new();

    public void Init(
        RoomViewModel roomViewModel, Transform root, ITemplatesPool roomViewProvider, ITemplatesPool itemObjectProvider, Vector3 roomCoords)
    {
        Forget();
        _roomViewProvider = roomViewProvider;
        SetParent(root);
        SetPosition(roomCoords);
        _viewModel = roomViewModel;
        roomViewModel.StepChanged += OnStepChanged;
        OnStepChanged(roomViewModel.CurrentStep);
    }

    public void ShowRoomCompleteAnimation(RoomCompleteAnimationParams args)
    {
        float length = args.TotalDuration + args.OneItemAnimDuration;
        CompleteAnimationStarted.Invoke(length);
        CompleteRoomFx?.Play();
        var all = _completing = new Sequence(this).AppendInterval(length);
        for (int i = 0; i < ItemContainers.Count; i++)
            all.Insert(args.TotalDuration / ItemContainers.Count * i, ItemContainers[i].RunCompleteAnimation(args.OneItemAnimDuration));
        all.AppendCallback(() =>
        {
            args.AnimationEnd();
            CompleteRoomFx?.Stop();
        });
    }

    public void Dispose()
    {
        // The layout may be reused, so it has to stop listening to this room.
        Forget();
        _completing?.Kill(complete: true);
        _roomViewProvider?.ReturnInstanceToPool(ThisSceneObject);
        _roomViewProvider = null;
    }

    void Forget()
    {
        _viewModel?.StepChanged -= OnStepChanged;
        _viewModel = null;
    }

    void OnStepChanged(int step)
    {
        if (step < 0 || step >= ItemContainers.Count) return;
        foreach (var container in ItemContainers)
        {
            if (container.Step != step) continue;
            Updated.Invoke(container.FocusPointCoords);
            return;
        }
    }
}
