using Engine;

namespace Game.Tests.Soak;

public class LongPlayTests
{
    [Theory]
    [InlineData(1), InlineData(2)]
    public void TenMinutesOfPlayLeaveNoErrorAndNoStandstill(int seed)
    {
        using var game = new RunningGame();
        RandomSource.Seed(seed);
        game.Host.Run(3);
        var player = new RandomPlayer(game);
        player.Play(600);
        Assert.True(player.Rolls > 20, $"{player.Rolls} rolls");
    }
}
