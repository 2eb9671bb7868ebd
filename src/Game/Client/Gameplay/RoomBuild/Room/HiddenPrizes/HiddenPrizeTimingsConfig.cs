namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

public sealed record HiddenPrizeTimingsConfig
{
    public int CooldownDurationSec { get; init; }
}
