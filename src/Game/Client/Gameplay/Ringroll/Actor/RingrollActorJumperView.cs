using Core.UI;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>What the token stands on while the player is in a hurry.</summary>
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
