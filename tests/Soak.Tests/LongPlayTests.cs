using Engine;

namespace Soak.Tests;

public class LongPlayTests
{
    [Theory]
    [InlineData(1, true), InlineData(2, true), InlineData(3, false)]
    public void TenMinutesOfPlayLeaveNoErrorAndNoStandstill(int seed, bool isQuiet)
    {
        using var game = new RunningGame(isQuiet: isQuiet);
        RandomSource.Seed(seed);
        game.Host.Run(3);
        if (!isQuiet) game.Host.Tap("continue");
        var player = new RandomPlayer(game);
        player.Play(600);
        Assert.True(player.Rolls > 20, $"{player.Rolls} rolls");
    }
}
