using System.Numerics;
using Core.UI;
using Core.UI.Animations;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

/// <summary>Tells the slot's template what its model does. The template decides what is to be seen of it.</summary>
public abstract class SlotView<T> : SceneBehaviourEx, ISlotView where T : BaseSlotViewModel
{
    // Set by the template.
    public required AnimatorProxy Animator { get; init; }
    public required Transform Container { get; init; }
    public required Transform SurfaceCenter { get; init; }

    /// <summary>One unit wide and deep; it is fitted to its place.</summary>
    public required Transform SlotBody { get; init; }

    /// <summary>Lit while the token passes.</summary>
    public SlotPlateView? SlotPlate { get; init; }

    public EngineEvent ActorEntered { get; } = new();
    public EngineEvent ActorExited { get; } = new();
    public EngineEvent OccupyByActorStarted { get; } = new();
    public EngineEvent OccupyByActorEnded { get; } = new();

    public Vector3 Coords => Transform.Position;
    public Vector3 SurfaceCenterCoords => SurfaceCenter.Position;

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
        SlotBody.LocalScale = model.Scale;
        AfterUpdated(model);
    }

    void Light(bool isLit, EngineEvent passing)
    {
        SlotPlate?.SetFocused(isLit);
        passing.Invoke();
    }
}
