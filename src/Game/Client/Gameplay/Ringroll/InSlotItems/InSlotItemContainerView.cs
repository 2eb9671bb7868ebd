using System.Numerics;
using Core.UI;

namespace Client.Gameplay.Ringroll.InSlotItems;

/// <summary>The place on a slot where an item lies.</summary>
public interface IInSlotItemContainerView
{
    Transform Container { get; }

    /// <param name="done">Runs after the change. Not called if another call interrupts the animation, or if there was nothing to animate.</param>
    void SetActive(bool isEnabled, bool withAnimation, Action? done = null);

    /// <summary>Lifts the item over the token, for everybody to see.</summary>
    void Lift();
}

/// <summary>Lets the item drop onto its slot, and shrink away.</summary>
public sealed class InSlotItemContainerView : SceneBehaviourEx, IInSlotItemContainerView
{
    const float DropHeight = 3, LiftHeight = 1.7f, LiftedSize = 2, LiftDuration = 0.4f;

    Sequence? _motion;
    bool? _isShown;

    public required Transform Container { get; init; }

    /// <summary>Seconds.</summary>
    public required float AppearDuration { get; init; }

    /// <inheritdoc cref="AppearDuration"/>
    public required float HideDuration { get; init; }

    public EngineEvent BeforeShow { get; } = new();
    public EngineEvent BeforeHide { get; } = new();

    public void SetActive(bool isEnabled, bool withAnimation, Action? done = null)
    {
        // The arrival of an item may be reported more than once, but the item must drop only once.
        if (withAnimation && _isShown == isEnabled) return;
        _isShown = isEnabled;
        _motion?.Kill();
        if (!withAnimation)
        {
            Container.LocalScale = Vector3.One;
            Container.LocalPosition = Vector3.Zero;
            Container.SceneObject.SetActive(isEnabled);
            done?.Invoke();
            return;
        }
        (isEnabled ? BeforeShow : BeforeHide).Invoke();
        _motion = isEnabled ? Show() : Hide();
        if (done is not null) _motion.OnComplete(done);
    }

    public void Lift()
    {
        _motion?.Kill();
        _motion = new Sequence(Container)
            .Insert(0, Container.MoveLocalYTo(LiftHeight, LiftDuration).SetEase(Ease.OutBack))
            .Insert(0, Container.ScaleTo(LiftedSize, LiftDuration).SetEase(Ease.OutBack));
    }

    Sequence Show()
    {
        Container.SceneObject.SetActive(true);
        return new Sequence(Container)
            .Insert(0, Container.ScaleTo(1, AppearDuration / 2).From(Vector3.Zero))
            .Insert(0, Container.MoveLocalYTo(0, AppearDuration).From(DropHeight).SetEase(Ease.OutBounce));
    }

    Sequence Hide() =>
        new Sequence(Container).Insert(0, Container.ScaleTo(0, HideDuration)).OnComplete(() => Container.SceneObject.SetActive(false));
}

public interface IInSlotItemView
{
    string ItemType { get; }
    void Init(string contentId);
}

/// <summary>An item that is made for slots alone.</summary>
public sealed class InSlotItemView : SceneBehaviourEx, IInSlotItemView, ITransformView
{
    public string ItemType { get; private set; } = "";
    public void Init(string contentId) => ItemType = contentId;
}
