namespace Client.Gameplay.Merge2.Holding;

/// <summary>The copy of a dragged item that follows the pointer.</summary>
public interface IM2HoldItemRenderer
{
    void TryHideFlyObject();
}
