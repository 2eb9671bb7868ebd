using System.Numerics;
using Core.UI;

namespace Client.Gameplay.RoomBuild.Room.StepPointer;

public interface IRoomPointerView
{
    /// <summary>Grows at this place of the world.</summary>
    void Show(Vector3 coords, float animationLength);

    void Hide(float animationLength);

    /// <summary>At once.</summary>
    void SetVisible(bool isVisible);
}

public sealed class RoomPointerView : SceneBehaviourEx, IRoomPointerView
{
    /// <summary>The rest of the time it stands still.</summary>
    const float ShareOfMotion = 0.67f;

    Sequence? _currentAnimationTween;

    public void Show(Vector3 coords, float animationLength)
    {
        Transform.Position = coords;
        Scale(0, 1, animationLength);
    }

    public void Hide(float animationLength) => Scale(1, 0, animationLength);

    public void SetVisible(bool isVisible) => SceneObject.SetActive(isVisible);

    void Scale(float from, float to, float length)
    {
        _currentAnimationTween?.Kill();
        _currentAnimationTween = new Sequence(Transform).AppendInterval(length)
            .Insert(0, Transform.ScaleTo(to, length * ShareOfMotion).From(new(from)).SetEase(Ease.InOutSine));
    }
}
