using Engine;

namespace Soak.Tests;

public class FirstEveningTests
{
    [Theory]
    [InlineData(1 / 60f, 0), InlineData(1 / 8f, 0), InlineData(1 / 20f, 0.02f)]
    public void ANewPlayerMeetsOneThingAfterTheOther(float pace, float hitches)
    {
        using var game = new RunningGame(isQuiet: false, pace: pace, hitches: hitches);
        RandomSource.Seed(2);
        game.Host.Run(1);
        var (player, order) = (new EverydayPlayer(game), new WindowOrder(game));
        player.Play(300);
        Assert.Empty(order.Complaints);
        string[] steps = ["[continue]", "Cutscene", "Dialog", "DailyBonus"];
        // The present waits until the player knows the dice.
        Assert.Equal(steps, player.Story.Select(static step => step.What).Where(steps.Contains).Distinct());
        Assert.True(player.Rolls > 20, $"{player.Rolls} rolls");
    }
}
