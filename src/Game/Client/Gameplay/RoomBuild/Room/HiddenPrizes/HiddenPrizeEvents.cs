namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public static class HiddenPrizeEvents
{
    /// <summary>The wait for a room's next prize has begun.</summary>
    public sealed class HiddenPrizeTimerRestartedEvent(int id, int rewardCooldownSec, string roomIdString) : GameEvent
    {
        /// <summary>The id of the notification about the prize.</summary>
        public int Id => id;

        public int RewardCooldownSec => rewardCooldownSec;
        public string RoomIdString => roomIdString;
    }

    public sealed class HiddenPrizeTakenEvent(RoomIdEnum roomId) : GameEvent
    {
        public string RoomId => roomId.ToString();
    }
}
