using System.Numerics;
using Core.UI;

namespace Client.Gameplay.RoomBuild.Room.Views;

/// <summary>The place of one step in a layout.</summary>
public interface IRoomItemContainer
{
    /// <summary>Template of the item when it is built.</summary>
    string ReadyAssetName { get; }

    /// <summary>Template of the item before that; for a blocker, of its lock.</summary>
    string BrokenAssetName { get; }

    /// <summary>The parent of the item.</summary>
    Transform Container { get; }

    Transform? FocusPoint { get; }
    Vector3 FocusPointCoords { get; }
    int Step { get; }

    /// <summary>The flag of an unbuilt step. It stays with the layout.</summary>
    Transform? FlagView { get; set; }

    /// <summary>The built item has been placed.</summary>
    void DoOnReady();
}

public sealed class RoomItemContainer : SceneBehaviourEx, IRoomItemContainer
{
    const float HopHeight = 0.1f;

    public required int Step { get; init; }
    public required Transform Container { get; init; }
    public string ReadyAssetName { get; init; } = "";
    public string BrokenAssetName { get; init; } = "";
    public Transform? FocusPoint { get; init; }
    public Vector3 FocusPointCoords => (FocusPoint ?? Transform).Position;
    public Transform? FlagView { get; set; }

    /// <summary>For the template.</summary>
    public EngineEvent ReadyStateEntered { get; } = new();

    public void DoOnReady() => ReadyStateEntered.Invoke();

    /// <summary>One hop; the item lies at the container's own place.</summary>
    public Tween RunCompleteAnimation(float duration) => new Sequence(Container).Append(
        Container.MoveLocalTo(new(0, HopHeight, 0), duration / 2).From(Vector3.Zero).SetEase(Ease.InOutQuad).SetLoops(2, yoyo: true));
}
