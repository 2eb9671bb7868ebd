using Core.UI;

namespace Client.Gameplay.Ringroll.InSlotItems;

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
