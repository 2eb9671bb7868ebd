using System.Numerics;
using Core.Audio;
using Core.UI;
using Services.WorldInteractions;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public interface IHiddenPrize3DView : IClickable
{
    void SetVisible(bool isVisible);
    void SetCoords(Vector3 coords);

    /// <summary>It rises, turns and bursts.</summary>
    Sequence GetOpenSequence(float durationSec, IAudioService audioService);
}

/// <summary>The prize in the room.</summary>
public sealed class HiddenPrize3DView : SceneBehaviourEx, IHiddenPrize3DView
{
    public event Action? ClickedEvent;

    /// <summary>What is seen of it.</summary>
    public required SceneObject MeshView { get; init; }

    /// <summary>Rises and turns while it is opened.</summary>
    public required Transform MeshContainer { get; init; }

    public required BoxCollider Collider { get; init; }
    public required Particles FxOpenView { get; init; }

    // Outputs for the template.
    public EngineEvent BecameVisible { get; } = new();
    public EngineEvent BecameInvisible { get; } = new();

    public void SetCoords(Vector3 coords) => Transform.Position = coords;
    public void SetInteractive(bool isInteractive) => Collider.Enabled = isInteractive;
    public void Click() => ClickedEvent?.Invoke();

    public void SetVisible(bool isVisible)
    {
        MeshView.SetActive(isVisible);
        if (isVisible)
        {
            MeshContainer.SceneObject.SetActive(true);
            (MeshContainer.LocalPosition, MeshContainer.LocalEuler) = (Vector3.Zero, Vector3.Zero);
        }
        (isVisible ? BecameVisible : BecameInvisible).Invoke();
    }

    public Sequence GetOpenSequence(float durationSec, IAudioService audioService) => new Sequence(this)
        .AppendCallback(() => audioService.PlaySound("hidden_prize_open1"))
        .Insert(0, MeshContainer.MoveLocalYTo(0.5f, durationSec).SetEase(Ease.OutCubic))
        .Insert(0, MeshContainer.SpinTo(new(0, 270, 0), 0.75f * durationSec).SetEase(Ease.OutCubic))
        .InsertCallback(0.8f * durationSec, () =>
        {
            MeshContainer.SceneObject.SetActive(false);
            audioService.PlaySound("hidden_prize_open_boom");
            FxOpenView.Play();
        });
}
