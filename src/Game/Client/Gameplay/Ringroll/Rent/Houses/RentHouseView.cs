using System.Numerics;
using Core.Audio;
using Core.UI;
using Core.UI.Visibility;

namespace Client.Gameplay.Ringroll.Rent.Houses;

/// <summary>One house: pops up with a hop and half a turn, and sinks away turning.</summary>
public sealed class RentHouseView : SceneBehaviourEx, IRentHouseView
{
    const float Below = -1, Top = 0.1f, Sunk = -0.2f;

    VisibilityParams? _visibility;
    Sequence? _motion;

    /// <summary>Moves and turns.</summary>
    public required Transform Container { get; init; }

    public AudioComponent? Audio { get; init; }
    public string AppearSound { get; init; } = "";
    public string HideSound { get; init; } = "";

    public EngineEvent BeforeAppear { get; } = new();
    public EngineEvent BeforeHide { get; } = new();
    public EngineEvent Shown { get; } = new();
    public EngineEvent Hidden { get; } = new();

    public void SetCoords(Vector3 coords)
    {
        if (ThisTransform is { } place) place.LocalPosition = coords;
    }

    public void SetVisible(VisibilityParams visibility)
    {
        if (visibility.Equals(_visibility)) return;
        _visibility = visibility;
        _motion?.Kill();
        var arrived = visibility.IsVisible ? Shown : Hidden;
        if (!visibility.IsAnimated)
        {
            Container.LocalPosition = visibility.IsVisible ? Vector3.Zero : new(0, Below, 0);
            arrived.Invoke();
            return;
        }
        (visibility.IsVisible ? BeforeAppear : BeforeHide).Invoke();
        _motion = visibility.IsVisible ? Show(visibility.AnimationLength) : Hide(visibility.AnimationLength);
        _motion.OnComplete(arrived.Invoke);
    }

    Sequence Show(float length)
    {
        Container.LocalPosition = new(0, Below, 0);
        Container.LocalRotation = Quaternion.Identity;
        return new Sequence(Container)
            .InsertCallback(0, () => Audio?.PlaySound(AppearSound))
            .Insert(0, Container.MoveLocalYTo(Top, length / 2).SetEase(Ease.OutQuad))
            .Insert(length / 2, Container.MoveLocalYTo(0, length / 2).SetEase(Ease.InQuad))
            .Insert(0, Container.SpinTo(Vector3.Zero, length).From(new(0, 180, 0)).SetEase(Ease.OutQuad));
    }

    Sequence Hide(float length)
    {
        Container.LocalPosition = Vector3.Zero;
        return new Sequence(Container)
            .Insert(0, Container.MoveLocalYTo(Sunk, length).SetEase(Ease.OutQuad))
            .Insert(0, Container.SpinTo(new(0, 360, 0), length).From(Vector3.Zero).SetEase(Ease.OutQuad))
            .InsertCallback(length * 0.2f, () => Audio?.PlaySound(HideSound));
    }
}
