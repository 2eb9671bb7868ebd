using System.Globalization;
using System.Numerics;
using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Dices;

public interface IDiceAnimatorView
{
    /// <summary>Holds the die's figure.</summary>
    Transform FigureContainer { get; }

    /// <summary>Throws the die, in one of the ways it knows, so that it comes to rest there.</summary>
    void Roll(Vector3 coords, Vector3 throwDirection, float duration);

    void SetTR(Vector3 coords, Quaternion rotation);
    void Dispose();
}

/// <summary>Moves one die. Its animator holds the ways to throw it, "throw_0" and on, and nothing else.</summary>
public sealed class DiceAnimatorView : SceneBehaviourEx, IDiceAnimatorView
{
    public required Transform OffsetContainer { get; init; }
    public required Transform FigureContainer { get; init; }
    public required AnimatorProxy Animator { get; init; }

    public void Roll(Vector3 coords, Vector3 throwDirection, float duration)
    {
        SetTR(coords, Angles.TryLook(throwDirection, Vector3.UnitY, out var rotation) ? rotation : OffsetContainer.LocalRotation);
        int way = RandomSource.Int(0, Animator.Animator?.Clips.Count ?? 0);
        Animator.Play(new AnimationRunParams(string.Create(CultureInfo.InvariantCulture, $"throw_{way}"), duration));
    }

    public void SetTR(Vector3 coords, Quaternion rotation) => (OffsetContainer.LocalPosition, OffsetContainer.LocalRotation) = (coords, rotation);

    public void Dispose() => ThisSceneObject?.Destroy();
}
