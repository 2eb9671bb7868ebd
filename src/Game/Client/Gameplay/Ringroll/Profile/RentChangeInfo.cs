namespace Client.Gameplay.Ringroll.Profile;

public enum RentChangeEnum { Reset = 0, Init = 1, None = 2, Increased = 3, MaxedOut = 4, Set = 5, Actualize = 6, Hide = 7 }

/// <param name="SlotIndex"><see cref="RingrollProfileComponent.AllSlots"/> when every slot may have changed.</param>
public readonly record struct RentChangeInfo(RentChangeEnum RentChangeType, int SlotIndex)
{
    public bool Concerns(int slotIndex) => SlotIndex == slotIndex || SlotIndex == RingrollProfileComponent.AllSlots;
}
