using System.Numerics;
using Core.Animations.State;
using Core.UI;
using Services.WorldInteractions;

namespace Client.Gameplay.LuckyBox;

/// <summary>All boxes of a visit and what they lie in.</summary>
public sealed class LuckyBoxContainerView : SceneBehaviourEx
{
    const string Appear = "appear", Hide = "hide";

    public required AnimatorProxy AnimatorProxy { get; init; }
    public required IReadOnlyList<LuckyBoxView> LuckyBoxes { get; init; }

    /// <summary>Output for the template: whether the player may choose a box now.</summary>
    public EngineEvent<bool> ChoosingChanged { get; } = new();

    /// <summary>Output for the template: whether the visit is about to end, because nobody chooses.</summary>
    public EngineEvent<bool> EndsSoon { get; } = new();

    public void PlayAppear(float lengthSec) => AnimatorProxy.Play(new AnimationRunParams(Appear, lengthSec));
    public void PlayHide(float lengthSec) => AnimatorProxy.Play(new AnimationRunParams(Hide, lengthSec));
}

/// <summary>One box: closed until it is tapped, then it rises and bursts.</summary>
public sealed class LuckyBoxView : SceneBehaviourEx
{
    const float OpenHeight = 2;

    /// <summary>Catches the taps. It stays in place when the box rises.</summary>
    public required InteractiveCollider InteractiveCollider { get; init; }

    public required BoxCollider Collider { get; init; }

    /// <summary>What bursts.</summary>
    public required SceneObject View { get; init; }

    /// <summary>What rises.</summary>
    public required Transform OffsetTransform { get; init; }

    public required Particles Fx { get; init; }

    /// <summary>Output for the template, with the seconds until the box bursts.</summary>
    public EngineEventFloat OpenStarted { get; } = new();

    /// <summary>Puts the closed box back in its place.</summary>
    public void Restore()
    {
        (OffsetTransform.LocalPosition, OffsetTransform.LocalRotation, OffsetTransform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        View.SetActive(true);
        Collider.Enabled = true;
    }

    public void Open(float lengthSec, Action opened)
    {
        OpenStarted.Invoke(lengthSec);
        OffsetTransform.MoveTo(OffsetTransform.Position with { Y = OpenHeight }, lengthSec).SetEase(Ease.OutCubic).OnComplete(() =>
        {
            Fx.Play();
            View.SetActive(false);
            // Taps now reach what lies behind.
            Collider.Enabled = false;
            opened();
        });
    }
}
