using System.Numerics;
using Client.Gameplay.Ringroll.Field.Slots;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field;

public interface IRingrollFieldView
{
    Transform Container { get; }
    Transform TableContainer { get; }
    void SetVisible(bool isVisible);
}

public sealed class RingrollFieldView : SceneBehaviourEx, IRingrollFieldView, ITransformView
{
    // Set by the template.
    public required Transform Container { get; init; }
    public required Transform ItemsContainer { get; init; }
    public required Transform TableContainer { get; init; }

    /// <summary>Makes a place for every slot.</summary>
    public void Init(IRingrollFieldController controller, Template slotTemplate)
    {
        Transform.LocalPosition = Vector3.Zero;
        foreach (var slot in controller.SlotContainerViewModels)
        {
            var place = slotTemplate.Make();
            place.Transform.SetParent(ItemsContainer);
            place.Get<SlotContainerView>()!.Init(slot);
        }
    }

    public void SetVisible(bool isVisible) => Container.SceneObject.SetActive(isVisible);
}
