using Core.Common;
using Engine;
using Features.PlayerLevels;
using Gameplay.Currencies;
using Services.Attention;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Features;

public sealed class PlayerLevelTests
{
    /// <summary>From the counter to the window and back, with a game that is closed while the reward flies.</summary>
    [Fact]
    public void ALevelIsPaidForOnceAndCounterMarkAndWindowSayHowFarThePlayerIs()
    {
        var folder = new MemoryFolder();
        using (var game = new RunningGame(folder))
        {
            game.Host.Run(2);
            Give(game, 2);
            Assert.Equal(("1", false), Counter(game));
            game.Host.Tap("exp");
            game.Host.Run(1);
            Assert.True(game.Shows("67%"));
            Assert.Null(game.Host.Element("take"));
            foreach (var size in new Vector2Int[] { new(1200, 800), new(400, 1200), new(540, 960) })
            {
                game.Host.Platform.Window.Size = size;
                game.Host.Frames(5);
                Assert.Equal(Screen.Width / 2f, game.Host.Element("shine")!.RectTransform!.ScreenRect.Center.X, 2f);
            }
            game.Host.Tap("close");
            game.Host.Run(1);

            Give(game, 7);
            Assert.Equal(("1", true), Counter(game));
            game.Host.TapAt(game.Host.Element("level reached")!.RectTransform!.ScreenRect.Center);
            game.Host.Run(1);
            game.Host.Tap("take");
            game.Host.Run(0.6f);
            Assert.Equal(("2", true), Counter(game));
            // Killed while the gold flies.
            game.Get<IProfileService>().Save("AppPaused", "");
            Assert.Empty(game.Errors);
        }

        using (var game = new RunningGame(folder))
        {
            game.Host.Run(2);
            Assert.Equal((1, 6, 3200), (game.Get<IPlayerLevelService>().CurrentLevel, game.Balance("exp"), game.Balance("gold")));
            Assert.Equal(("2", true), Counter(game));
            game.Host.Tap("exp");
            game.Host.Run(1);
            game.Host.Tap("take");
            game.Host.Run(2);
            Assert.True(game.Shows("17%"));
            Assert.Equal(("3", false), Counter(game));
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void AllLevelsGiveTheirRewardsAndThenThereIsNothingToBuy()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var levels = game.Get<IPlayerLevelService>();
        int succeeded = 0, refused = 0;
        var counting = new Callback(() => succeeded++, _ => refused++);
        levels.LevelUp("test", counting, 1);
        Assert.Equal((0, 1, 0), (succeeded, refused, levels.CurrentLevel));

        for (int level = 1; level <= 30; level++)
        {
            Give(game, levels.GetExpThreshold(level));
            Assert.True(levels.HasRewardToGet);
            levels.LevelUp("test", counting, 1);
            Assert.Equal((level, 0), (levels.CurrentLevel, game.Balance("exp")));
            // There is room for more dice, though none came.
            if (level == 4) Assert.EndsWith("/42", game.Host.Element("dice")!.Find("number")!.Get<Label>()!.Text);
        }
        Assert.Equal((200 + 128_600, 50 + 180), (game.Balance("gold"), game.Balance("dice")));
        var registry = game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().Ints;
        Assert.Equal((2, 1, 1), (registry["RollMaxMultiplierDeltaInt"], registry["DiceRechargeMaxIndexInt"], registry["TowerHeightLevelInt"]));
        var items = game.Get<IInventoryService>();
        Assert.Equal("10 16 20 50 50 50", string.Join(' ', ((string[])["x2", "shield", "speedup", "Cherry1", "Candy1", "Cookie1"]).Select(items.GetCount)));

        Give(game, 100);
        Assert.False(levels.HasRewardToGet);
        levels.LevelUp("test", counting, 1);
        Assert.Equal((30, 2, 30, 100), (succeeded, refused, levels.CurrentLevel, game.Balance("exp")));
        game.Host.Run(3);
        Assert.Equal(("30", false), Counter(game));
        game.Host.Tap("exp");
        game.Host.Run(1);
        Assert.True(game.Shows("The top!"));
        Assert.Null(game.Host.Element("take"));
        Assert.Empty(game.Errors);
    }

    /// <summary>The button goes when it is pressed, and the finger meets what lies behind it.</summary>
    [Theory]
    [InlineData(TestHost.FrameTime)]
    [InlineData(1 / 8f)]
    public void WhoGoesOnTappingGetsOneLevelAfterTheOther(float pace)
    {
        using var game = new RunningGame(pace: pace);
        game.Host.Run(2);
        Give(game, 100);
        game.Host.Tap("exp");
        game.Host.Run(1);
        var place = game.Host.Element("take")!.RectTransform!.ScreenRect.Center;
        for (int i = 0; i < 20; i++)
        {
            game.Host.TapAt(place);
            game.Host.Run(0.4f);
        }
        Assert.InRange(game.Get<IPlayerLevelService>().CurrentLevel, 3, 8);
    }

    [Fact]
    public void TheLastLevelStaysWhereItIsBesideTheCrownAtTheEndOfTheRoad()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetInt(nameof(RegistryKeyEnum.ExpLevelInt), 29);
        Give(game, 54);
        game.Host.Tap("exp");
        game.Host.Run(1);
        float place = Crown();
        Assert.InRange(place, Screen.Width / 2f, Screen.Width);
        game.Host.Tap("take");
        for (int i = 0; i < 120; i++)
        {
            game.Host.Frame();
            Assert.Equal(place, Crown(), 1f);
        }
        Assert.True(game.Shows("The top!"));

        float Crown() => game.Host.Element("road end")!.RectTransform!.ScreenRect.Center.X;
    }

    [Theory]
    [InlineData(0, "1/1 100% Passed")]
    [InlineData(1, "5/3 100% Current")]
    [InlineData(2, "2/5 40% Future")]
    [InlineData(3, "-3/6 -50% Future")]
    public void WhatIsLeftOfTheExperienceCountsForLaterLevels(int level, string expected)
    {
        using var game = new RunningGame();
        Give(game, 5);
        var levels = game.Get<IPlayerLevelService>();
        var progress = levels.GetProgressInfo(level);
        Assert.Equal(expected, $"{progress.CurrentValue}/{progress.TargetValue} {progress.ProgressPrettyString} {levels.GetLevelState(level)}");
    }

    static void Give(RunningGame game, int experience)
    {
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.EXP, experience, BalanceChangeTypeEnum.Deposit, "test"));
        game.Host.Frames(5);
    }

    /// <summary>The number on the star, and whether a present waits.</summary>
    static (string? Level, bool IsMarked) Counter(RunningGame game)
    {
        var counter = game.Host.Element("exp")!;
        return (counter.Find("level")!.Get<Label>()!.Text, counter.GetInChildren<AttentionMarkViewComponent>()!.AttentionContainerCanvasGroup.Alpha > 0);
    }
}
