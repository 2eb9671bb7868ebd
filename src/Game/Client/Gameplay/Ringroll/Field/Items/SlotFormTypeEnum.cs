namespace Client.Gameplay.Ringroll.Field.Items;

public enum SlotFormTypeEnum
{
    Side = 0,
    Corner = 1,
}
