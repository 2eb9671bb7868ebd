namespace Client.Gameplay.Ringroll.Field.Items;

/// <summary>One place of the ring and the slot in it.</summary>
public abstract class SlotContainerViewModel;
