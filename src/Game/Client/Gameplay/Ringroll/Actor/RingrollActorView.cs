using Core.Animations.State;
using Core.UI;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>A look of the token.</summary>
public interface IRingrollActorView
{
    SceneObject? ThisSceneObject { get; }
    Transform? ThisTransform { get; }
    AnimatorProxy Animator { get; }
    float Height { get; }
    void Init(IRingrollActorController controller);
    void StartAnimation(AnimInfo animation);
    void Dispose();
    void PlayAnimation(string name);
    void SetVisible(bool isVisible);
}

public sealed class RingrollActorView : SceneBehaviourEx, IRingrollActorView
{
    public required AnimatorProxy Animator { get; init; }
    public required float Height { get; init; }

    /// <summary>Whose look this is; null while it lies in the pool.</summary>
    public IRingrollActorController? Controller { get; private set; }

    public void Init(IRingrollActorController controller) => Controller = controller;
    public void Dispose() => Controller = null;

    public void StartAnimation(AnimInfo animation) => Animator.Play(new AnimationRunParams(animation.AnimationName, animation.Duration));
    public void PlayAnimation(string name) => Animator.Play(name);
    public void SetVisible(bool isVisible) => ThisSceneObject?.SetActive(isVisible);
}

public readonly record struct AnimInfo(string AnimationName, float Duration);

/// <summary>The springs that the token stands on while the player has a speed-up.</summary>
public interface IRingrollActorJumperView
{
    SceneObject? ThisSceneObject { get; }
    Transform? ThisTransform { get; }
    float Height { get; }
    void SetVisible(bool isVisible);
}

public sealed class RingrollActorJumperView : SceneBehaviourEx, IRingrollActorJumperView
{
    public required float Height { get; init; }

    public void SetVisible(bool isVisible) => ThisSceneObject?.SetActive(isVisible);
}
