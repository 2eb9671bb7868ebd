using System.Numerics;
using Core.Animations.State;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Slots;

/// <summary>A slot as it is seen.</summary>
public interface ISlotView : ITransformView
{
    /// <summary>Gives way under the token.</summary>
    Transform Container { get; }

    Vector3 Coords { get; }

    /// <summary>Where the token stands, in the world.</summary>
    Vector3 SurfaceCenterCoords { get; }

    AnimatorProxy Animator { get; }

    void Init(BaseSlotViewModel viewItemModel);
}

/// <summary>Tells the slot's template what its model does. The template decides what is to be seen of it.</summary>
public abstract class SlotView<T> : SceneBehaviourEx, ISlotView where T : BaseSlotViewModel
{
    /// <summary>Set by the template.</summary>
    public required SlotParts Parts { get; init; }

    public EngineEvent ActorEntered { get; } = new();
    public EngineEvent ActorExited { get; } = new();
    public EngineEvent OccupyByActorStarted { get; } = new();
    public EngineEvent OccupyByActorEnded { get; } = new();

    public AnimatorProxy Animator => Parts.Animator;
    public Transform Container => Parts.Container;
    public Vector3 Coords => Transform.Position;
    public Vector3 SurfaceCenterCoords => Parts.SurfaceCenter.Position;

    public void Init(BaseSlotViewModel viewItemModel)
    {
        var model = (T)viewItemModel;
        model.Updated += () => Actualize(model);
        model.OccupyByActorStarted += OccupyByActorStarted.Invoke;
        model.OccupyByActorEnded += OccupyByActorEnded.Invoke;
        model.ActorEntered += () => Light(true, ActorEntered);
        model.ActorExited += () => Light(false, ActorExited);
        OnInit(model);
        Actualize(model);
    }

    protected virtual void OnInit(T model) { }

    /// <summary>Something that the slot shows may have changed.</summary>
    protected virtual void AfterUpdated(T model) { }

    void Actualize(T model)
    {
        Parts.SlotBody.LocalScale = model.Scale;
        AfterUpdated(model);
    }

    void Light(bool isLit, EngineEvent passing)
    {
        Parts.SlotPlate?.SetFocused(isLit);
        passing.Invoke();
    }
}

/// <param name="Container">Gives way under the token.</param>
/// <param name="SurfaceCenter">Where the token stands.</param>
/// <param name="SlotBody">One unit wide and deep; it is fitted to its place.</param>
/// <param name="SlotPlate">Lit while the token is on the slot.</param>
public sealed record SlotParts(AnimatorProxy Animator, Transform Container, Transform SurfaceCenter, Transform SlotBody, SlotPlateView? SlotPlate = null);

public sealed class SlotPlateView : Component
{
    public EngineEvent Focused { get; } = new();
    public EngineEvent Unfocused { get; } = new();

    public void SetFocused(bool isFocused) => (isFocused ? Focused : Unfocused).Invoke();
}

/// <summary>What a slot can play on layer 1 of its animator.</summary>
public enum SlotAnimationTypeEnum { reward = 0, enter = 1, exit = 2, catapult_start = 3, catapult_end = 4 }
