namespace Client.Gameplay.Ringroll.Field.Items;

/// <summary>The logic of one slot: what it gives, and how it answers the token.</summary>
public abstract class BaseSlotViewModel
{
    /// <summary>In ring order.</summary>
    public abstract int SlotIndex { get; }
}
