using System.Numerics;
using Client.Gameplay.Ringroll.InSlotItems;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

public interface ISlotContainerView
{
    /// <summary>The slot hangs under it.</summary>
    Transform ContainerRoot { get; }

    IInSlotItemContainerView InnerItemContainer { get; }
}

/// <summary>A place of the ring: put where it belongs, facing the inside, and hit by taps.</summary>
public sealed class SlotContainerView : SceneBehaviourEx, ISlotContainerView
{
    const float ColliderHeight = 0.1f;

    SlotContainerViewModel? _viewModel;

    // Set by the template.
    public required Transform ContainerRoot { get; init; }
    public required IInSlotItemContainerView InnerItemContainer { get; init; }
    public required BoxCollider Collider { get; init; }

    public EngineEventString IndexChanged { get; } = new();

    public int Index => _viewModel?.Index ?? 0;

    public void Init(SlotContainerViewModel viewModel)
    {
        _viewModel = viewModel;
        viewModel.ContainerView = this;
        UpdateTransforms(viewModel);
        IndexChanged.Invoke($"{viewModel.Index}");
    }

    /// <summary>To be called by the template when an item has flown here.</summary>
    public void ActualizeInnerItem(bool withAnimation) => _viewModel?.SlotViewModel.ActualizeInnerSlotItem(withAnimation);

    void UpdateTransforms(SlotContainerViewModel viewModel)
    {
        Transform.LocalPosition = viewModel.Coords;
        if (Angles.TryLook(-new Vector3(viewModel.Direction.X, 0, viewModel.Direction.Y), Vector3.UnitY, out var inwards)) Transform.LocalRotation = inwards;
        Collider.Size = viewModel.Scale with { Y = ColliderHeight };
    }
}
