namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public static class HiddenPrizeUtils
{
    public static int GetPushNotificationId(int roomIdInt) => roomIdInt * 10;
}
