using Core.UI.Animations;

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
