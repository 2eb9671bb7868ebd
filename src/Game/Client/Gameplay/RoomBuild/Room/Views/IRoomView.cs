using System.Numerics;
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

    /// <summary>Gives the layout back.</summary>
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
