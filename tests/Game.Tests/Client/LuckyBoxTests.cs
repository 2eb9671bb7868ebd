using Client.Gameplay;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Field.Slots;
using Core.Logging;
using Core.Probabilities;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client;

/// <summary>Played as the player does: by pressing eggs.</summary>
public sealed class LuckyBoxTests
{
    static readonly string[] Prizes = [GameCurrencyConsts.GOLD, GameCurrencyConsts.DICE, "Cherry1", "Candy1", "speedup", "shield", "x2"];

    static GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine!.CurrentState;
    static ILuckyBoxGameplayController Run => LuckyBoxActivity.Instance.GameplayController!;

    [Fact]
    public void ThreeOfNineEggsGiveWhatTheyShow()
    {
        using var game = new RunningGame();
        for (int visit = 1; visit <= 2; visit++)
        {
            Enter(game, multiplier: 2);
            Assert.Equal(("0/3", "x2"), (game.Text("opened"), game.Text("times")));
            int[] before = Holds(game);
            var eggs = Eggs(game);
            Assert.Equal(9, eggs.Length);
            // The second time all at once.
            for (int egg = 0; egg < 4; egg++)
            {
                game.Host.TapWorld(eggs[egg].Transform.ToWorldPoint(eggs[egg].Collider.Center));
                game.Host.Run(visit == 1 ? 1.2f : 0.05f);
                if (visit == 1 && egg < 2) Assert.Equal($"{egg + 1}/3", game.Text("opened"));
            }
            game.Host.Run(1.2f);
            // The player owns the prizes before they fly to their counters.
            int[] won = [.. Holds(game).Zip(before, static (now, then) => now - then)];
            Assert.All(won, static count => Assert.True(count is >= 0 and var even && even % 2 == 0));
            Assert.InRange(won.Count(static count => count > 0), 1, 3);
            Assert.Equal(3, Enumerable.Range(0, eggs.Length).Count(Run.IsBoxCompleted));
            Assert.Equal(LuckyBoxStateEnum.GetRewardsInProgress, Run.State);
            AssertBackOnBoard(game);
            Assert.Equal(won, Holds(game).Zip(before, static (now, then) => now - then));
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>Killed when the first egg has burst, while all gifts are shown, and while they fly. Gold would be saved by itself; shields are not.</summary>
    [Theory]
    [InlineData(1, 1.1f), InlineData(3, 1.5f), InlineData(3, 3.5f)]
    public void WhatThePlayerHasSeenIsHisOnceHoweverTheVisitEnds(int eggs, float secondsLater)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("Economy_LuckyBoxRewardsConfig", """
            {"rarityProbs":{"probabilities":[{"probability":1,"value":"Basic"}]},"rewardIdsByRarity":{"Basic":[1]},
            "rewards":{"baseRewardCollections":{"1":{"probability":1,"rewards":[{"type":"inventory","itemType":"shield","count":1}]}}}}
            """);
        int[] held, shown;
        using (var game = new RunningGame(folder))
        {
            Enter(game, multiplier: 1);
            held = Holds(game);
            for (int egg = 0; egg < eggs; egg++) Run.HandleClick(egg);
            game.Host.Run(secondsLater);
            shown = Holds(game);
            Assert.NotEqual(held, shown);
        }
        for (int start = 0; start < 2; start++)
        {
            using var next = new RunningGame(folder);
            next.Host.Run(15);
            Assert.Equal(shown, Holds(next));
            // The eggs that are left can still be chosen, however long the player takes.
            Assert.Equal(eggs < 3 ? "0/2" : null, next.Text("opened"));
        }
    }

    [Fact]
    public void WhoeverOpensNothingSeesTheEmptyPlacesInTheMiddleToo()
    {
        using var game = new RunningGame();
        Enter(game, multiplier: 1);
        // A tap beside the eggs is not meant for the tiles.
        int paid = 0;
        GameplayActivity.Instance.FieldCoverControllerInst!.CoverClicked += _ => paid++;
        foreach (float x in (ReadOnlySpan<float>)[-3.5f, 3.5f]) game.Host.TapWorld(new(x, -0.39f, 3.5f));
        Assert.Equal(0, paid);
        var market = RingrollActivity.Instance.AllSlotsWithInslot.Find(static slot => slot.SlotType == SlotTypeEnum.Market)!;
        game.Host.TapWorld(market.ContainerTransform!.Position);
        game.Host.Run(0.2f);
        Assert.Null(game.Host.Element("tooltip_label"));
        Run.Complete();
        game.Host.Run(0.8f);
        AssertInMiddle();
        game.Host.Platform.Window.Size = new(1000, 800);
        game.Host.Run(0.1f);
        AssertInMiddle();
        AssertBackOnBoard(game);

        static void AssertInMiddle()
        {
            var place = LuckyBoxActivity.Instance.ActivityScreen!.View!.RewardsPanelView.Container.Position;
            Assert.Equal((Screen.Width / 2, Screen.Height / 2), ((int)MathF.Round(place.X), (int)MathF.Round(place.Y)));
        }
    }

    [Fact]
    public void HoweverManyEggsMayBeOpenedAllPrizesAreInThePicture()
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("LuckyBoxGameplayConfig", """{"containerPrefabName":"LuckyContainerView_Egg","openTriesCount":5,"boxOpenLengthSec":1}""");
        using var game = new RunningGame(folder);
        Enter(game, multiplier: 1);
        for (int egg = 0; egg < 5; egg++) Run.HandleClick(egg);
        // After this time the prizes are shown enlarged in the middle.
        game.Host.Run(2);
        var prizes = game.Host.Scene.Objects.Where(static thing => thing is { Name: "gift", ActiveInTree: true })
            .Select(static cell => cell.RectTransform!.ScreenRect).ToArray();
        Assert.Equal(5, prizes.Length);
        Assert.All(prizes, static prize => Assert.True(prize.X > 0 && prize.MaxX < Screen.Width, $"{prize}"));
    }

    [Fact]
    public void AVisitWithoutAPrizeIsNoSuccessAndTheNextOneKnowsNothingOfIt()
    {
        using var game = new RunningGame();
        Enter(game, multiplier: 1);
        Run.Complete();
        game.Host.Run(0.8f);
        Assert.Equal(("0/3", null), (game.Text("opened"), game.Host.Element("complete")));
        AssertBackOnBoard(game);
        Enter(game, multiplier: 1);
        for (int egg = 0; egg < 3; egg++) Run.HandleClick(egg);
        game.Host.Run(1.5f);
        Assert.Equal((null, true), (game.Text("opened"), game.Host.Element("complete") is not null));
        Assert.All(game.Host.Scene.Objects.Where(static thing => thing is { Name: "gift", ActiveInTree: true }),
            static cell => Assert.Equal(1, cell.Get<CanvasGroup>()!.Alpha));
    }

    /// <summary>From the second visit on the nest closes when nobody touches it for ten seconds.</summary>
    [Fact]
    public void ASlowPressOpensAnEggHoweverLateItComes()
    {
        using var game = new RunningGame();
        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetInt(nameof(RegistryKeyEnum.LuckyBoxEntersInt), 1);
        Enter(game, multiplier: 1);
        var eggs = Array.ConvertAll(Eggs(game), static egg => Pressable.Find(egg.SceneObject)!.Value);
        game.Host.Run(9.4f);
        // In the last moment, while the machine stalls.
        game.Host.Platform.Devices.Next.Pointer = eggs[0] + Screen.InWindow.Min;
        game.Host.Platform.Devices.Press();
        game.Host.Frame(1);
        game.Host.Run(3);
        // A press that slides off the egg doesn't count, even if it comes back.
        game.Host.MovePointer(eggs[1]);
        game.Host.MovePointer(eggs[0]);
        game.Host.Release();
        game.Host.Run(1.2f);
        Assert.Equal((LuckyBoxStateEnum.Playing, "0/3"), (Run.State, game.Text("opened")));
        game.Host.Press(eggs[0]);
        game.Host.Run(0.3f);
        game.Host.Release();
        game.Host.Run(1.2f);
        Assert.Equal("1/3", game.Text("opened"));
    }

    [Fact]
    public void RaritiesAndPrizesComeInProportion()
    {
        using var game = new RunningGame();
        RandomSource.Seed(5);
        const int draws = 20_000;
        var config = (LuckyBoxRewardsConfig)LuckyBoxConsts.DEFAULT_CONFIGS[nameof(LuckyBoxProjectConfigKeyEnum.Economy_LuckyBoxRewardsConfig)]!;
        var won = Enumerable.Range(0, draws)
            .Select(_ => LuckyBoxRewardDescription.Draw(config, game.Get<IProbabilityService>(), null, game.Get<ILogsService>())!).ToArray();
        foreach (var (rarity, weight) in config.RarityProbs.GetValues()) Assert.Equal(weight / 103, Share(prize => prize.Rarity == rarity), 0.015);
        // This prize has a weight of 35 out of 78 among the basic ones.
        Assert.Equal(76 / 103d * 35 / 78, Share(static prize => prize.Reward is BalanceRewardData { Count: 80 }), 0.015);

        double Share(Func<LuckyBoxRewardDescription, bool> isMeant) => won.Count(isMeant) / (double)draws;
    }

    static void Enter(RunningGame game, int multiplier)
    {
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartLuckyBox, multiplier)], "slot"));
        game.Host.Run(1.5f);
        Assert.Equal((GameplayStateEnum.LuckyBox, LuckyBoxStateEnum.Playing), (Mode, Run.State));
    }

    /// <summary>Those that can be pressed.</summary>
    static LuckyBoxView[] Eggs(RunningGame game) =>
        [.. game.Host.Scene.Objects.Select(static thing => thing.Get<LuckyBoxView>()).OfType<LuckyBoxView>()
            .Where(static egg => Pressable.Find(egg.SceneObject) is not null)];

    static int[] Holds(RunningGame game) => [.. Prizes.Select(prize => prize is GameCurrencyConsts.GOLD or GameCurrencyConsts.DICE
        ? game.Balance(prize)
        : game.Get<IInventoryService>().GetInventoryItem(prize, out _).Count)];

    static void AssertBackOnBoard(RunningGame game)
    {
        game.Host.Run(8);
        Assert.Equal((GameplayStateEnum.Ringroll, LuckyBoxStateEnum.None), (Mode, Run.State));
        Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        Assert.Empty(Eggs(game));
    }
}
