namespace Client.Gameplay.RoomBuild.Room.Data;

public static class RoomPurchasesConsts
{
    /// <summary>Paid in gold.</summary>
    public const string PRODUCT_ID_ROOM_STEP_BUILD = "product_build_step_room";

    /// <summary>Paid in keys.</summary>
    public const string PRODUCT_ID_ROOM_STEP_UNLOCK = "product_blocks_room";
}
