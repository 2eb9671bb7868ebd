namespace Client.Gameplay.Ringroll.InSlotItems;

/// <summary>The place on a slot where an item lies.</summary>
public interface IInSlotItemContainerView
{
    Transform Container { get; }

    /// <param name="done">Run when it stands as asked, unless another request came first.</param>
    void SetActive(bool isEnabled, bool withAnimation, Action? done = null);
}
