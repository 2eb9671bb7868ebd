namespace Client.Gameplay.Ringroll.Field.Items;

public static class RingrollUtils
{
    /// <summary>The slots that a shield protects from.</summary>
    public static bool IsPunishment(SlotTypeEnum slotType) => slotType is SlotTypeEnum.Jail or SlotTypeEnum.Percent or SlotTypeEnum.Catapult;
}
