using Core.Events;
using Engine;
using Gameplay.Currencies;
using Services.Store;

namespace Soak.Tests;

public class ImpatientPlayTests
{
    [Theory]
    [InlineData(1, 1 / 60f), InlineData(2, 1 / 60f), InlineData(3, 1 / 8f)]
    public void WhoTapsTwiceASecondSeesEveryLessonAndBuysNothing(int seed, float pace)
    {
        using var game = new RunningGame(isQuiet: false, pace: pace);
        RandomSource.Seed(seed);
        game.Host.Run(1);
        int purchases = 0;
        game.Get<IEventBus>().Subscribe<IAPPurchaseGameEvents.IAPPurchaseStartedEvent>(_ => purchases++);
        var player = new ImpatientPlayer(game);
        player.Play(900);

        // A player without dice is offered one thing after the other, right where the finger taps.
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.DICE, 0, BalanceChangeTypeEnum.SetZero, "test"));
        player.Play(60);
        Assert.Equal(0, purchases);
        Assert.InRange(player.Lessons.Count, 6, 30);
        Assert.All(player.Lessons, static lesson => Assert.True(lesson.Value > 0.5f, $"{lesson.Key} was seen for {lesson.Value} seconds"));
        Assert.Empty(game.Errors);
    }
}
