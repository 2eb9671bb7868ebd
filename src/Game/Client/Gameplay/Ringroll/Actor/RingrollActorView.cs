using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Actor;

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
