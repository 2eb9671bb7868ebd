using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Tower;
using Engine;
using Features.Tutorials;
using Game.Tests.Features;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Profile;

namespace Game.Tests.Client;

/// <summary>Played as the player does: by looking where the slice is, and pressing.</summary>
public sealed class TowerTests
{
    static GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine!.CurrentState;
    static ITowerGameplayController Run => TowerActivity.Instance.GameplayController!;

    [Fact]
    public void ANeatTowerPaysForEachLayerBeforeAnythingFlies()
    {
        using var game = Enter(multiplier: 2);
        GameTasksTests.DrawAll(game);
        int gold = Gold(game);
        for (int layer = 1; layer < 10; layer++)
        {
            Assert.Equal(layer < 5 ? "" : "ReachTowerLevel1 1", GameTasksTests.Progress(game, "ReachTower"));
            Assert.Equal(layer, Run.CurrentLevel);
            Assert.Equal(gold, Gold(game));
            DropAt(game, 0);
        }
        // Ten layers of 30 gold, twice.
        Assert.Equal((10, gold + 600), (Run.CurrentLevel, Gold(game)));
        Assert.Equal("+600<sprite name=gold>", game.Text("worth"));
        Assert.Equal("ReachTowerLevel1 1, ReachTowerLevel2 1", GameTasksTests.Progress(game, "ReachTower"));
        AssertBackOnBoard(game);
        Assert.Equal((gold + 600, 1f), (Gold(game), Registry(game).GetFloat(nameof(RegistryKeyEnum.TowerPrecisionMaxFloat), 0)));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ATapCutsWhereTheSliceIsSeenAndAMissEndsTheRun()
    {
        using var game = Enter(multiplier: 1);
        int gold = Gold(game);
        float offset = MathF.Abs(DropAt(game, 0.2f));
        game.Host.Run(0.1f);
        var parts = TowerEye.Slices(game.Host.Scene).Where(static slice => slice.Transform.Position.Y < 0.5f && slice.Transform.Position.Y != 0).ToArray();
        Assert.Equal([offset, 2 - offset], parts.Select(static part => part.BoxCollider.Size.X).Order(), static (a, b) => MathF.Abs(a - b) < 0.001f);
        Assert.Equal(1 - offset / 2, Run.ProgressInfo.LayerPrecisions[1], 0.001f);
        Assert.Single(parts, static part => part.Body.IsFalling);

        DropAt(game, 3);
        Assert.Equal(gold + (int)MathF.Round((2 - offset / 2) * 30), Gold(game));
        AssertBackOnBoard(game);
        // The second time everything stands where it stood, and the run ends by itself when nobody plays.
        Start(game, 1);
        Assert.Equal(Vector3.One, game.Host.Element("plate")!.Transform.LocalScale);
        gold = Gold(game);
        game.Host.Run(10);
        AssertBackOnBoard(game);
        Assert.Equal(gold + 30, Gold(game));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AMissedSliceFallsPastTheWiderOnesAndLiesAskew()
    {
        using var game = Enter(multiplier: 1);
        for (int layer = 1; layer <= 4; layer++) DropAt(game, 0.4f);
        var missed = TowerEye.Slices(game.Host.Scene).MaxBy(static slice => slice.Transform.Position.Y)!;
        DropAt(game, 1.4f);
        game.Host.Run(1);
        var (place, size) = (missed.Transform.Position, missed.BoxCollider.Size);
        Assert.True(MathF.Max(MathF.Abs(place.X) - size.X / 2, MathF.Abs(place.Z) - size.Z / 2) > 1, $"it lies in the tower, at {place}");
        var side = Vector3.Transform(Vector3.UnitX, missed.Transform.Rotation);
        Assert.Equal((0, 20), (MathF.Round(side.Y, 2), MathF.Round(MathF.Abs(MathF.Atan2(side.Z, side.X)) * 180 / MathF.PI / 10) * 10));
    }

    [Fact]
    public void AFingerThatStillRollsDropsNothing()
    {
        using var game = new RunningGame();
        Ask(game, 1);
        // The words that call for a tap aren't shown before a tap counts, not even in the first frame.
        game.Host.Until(() => game.Host.Element("start") is not null, "no tower");
        Assert.Equal(0, Call(game));
        for (int tap = 0; tap < 5; tap++)
        {
            game.Host.TapAt(new(Screen.Width / 2f, 0.12f * Screen.Height));
            game.Host.Run(0.95f);
            Assert.Equal(tap == 4 ? 1 : 0, Call(game));
        }
        Assert.Equal((TowerStateEnum.Playing, 1), (Run.State, Run.CurrentLevel));
        game.Host.Run(0.3f);
        DropAt(game, 0);
        game.Host.Run(0.5f);
        Assert.Equal(2, Run.CurrentLevel);
    }

    /// <summary>The finger taps on after it has closed the lesson, and taps twice for a slice.</summary>
    [Theory]
    [InlineData(TestHost.FrameTime), InlineData(1 / 10f), InlineData(1 / 8f), InlineData(2)]
    public void ATapTooManyDropsNothing(float pace)
    {
        using var game = new RunningGame();
        Ask(game, 1);
        game.Host.Until(() => game.Host.Element("start") is not null, "no tower");
        game.Get<ITutorialService>().ShowTutorial(new(TutorialIdEnum.Tutorial_Info_Tower, TutorialTypeEnum.InfoPopup));
        game.Host.Run(6);
        game.Host.Pace = pace;
        game.Host.Tap("ok");
        game.Host.Until(() => game.Host.Element("ok") is null, "the lesson stays");
        for (int tap = 0; tap < 2; tap++) game.Host.TapAt(Screen.Size / 2);
        Assert.Equal((TowerStateEnum.Playing, 1), (Run.State, Run.CurrentLevel));

        game.Host.Pace = TestHost.FrameTime;
        game.Host.Until(() => Call(game) == 1, "no tap ever counts");
        AimAt(game, 0);
        game.Host.Pace = pace;
        var devices = game.Host.Platform.Devices;
        foreach (var change in (Action[])[devices.Press, devices.Release, devices.Press, devices.Release])
        {
            change();
            game.Host.Run(0.15f);
        }
        Assert.Equal((TowerStateEnum.Playing, 2), (Run.State, Run.CurrentLevel));
    }

    /// <summary>With slices that start close to the tower.</summary>
    [Fact]
    public void AHitCountsHoweverSoonItComes()
    {
        var data = new MemoryFolder();
        data.WriteConfig("TowerGameplay", """
            {"moveSpeed":5,"sliceSize":"2,2,","moverBounds":"2.2,0,2.2","sliceHeight":0.4,"moveDirections":["0,0,1"],"groundSize":"16,0.1,16",
            "playingDelay":0.8,"maxLayer":10,"slicePrefabName":"bread_slice_view"}
            """);
        using var game = new RunningGame(data);
        Start(game, 1);
        for (int layer = 1; layer <= 3; layer++) DropAt(game, 0);
        Assert.Equal(4, Run.CurrentLevel);
    }

    /// <summary>Killed while the reward jumps to the middle, and while the gold flies.</summary>
    [Theory]
    [InlineData(0.3f), InlineData(2f)]
    public void AKillNeitherTakesNorDoublesTheGoldAndTheRecordStays(float secondsLater)
    {
        var folder = new MemoryFolder();
        int gold;
        using (var game = new RunningGame(folder))
        {
            Start(game, 1);
            gold = Gold(game);
            DropAt(game, 0);
            DropAt(game, 3);
            game.Host.Run(secondsLater);
        }
        for (int start = 0; start < 2; start++)
        {
            using var next = new RunningGame(folder);
            next.Host.Run(1);
            Assert.Equal(gold + 60, Gold(next));
            Assert.True(Registry(next).GetFloat(nameof(RegistryKeyEnum.TowerPrecisionMaxFloat), 0) > 0);
        }
    }

    [Fact]
    public void ATowerThatCantBeBuiltPaysWhatItIsWorthAndGivesTheBoardBack()
    {
        var data = new MemoryFolder();
        data.WriteConfig("TowerGameplay", """{"moveSpeed":5}""");
        using var game = new RunningGame(data);
        int gold = Gold(game);
        Ask(game, 1);
        game.Host.Run(1);
        Assert.Equal(gold + 30, Gold(game));
        AssertBackOnBoard(game);
        Assert.NotEmpty(game.Errors);
    }

    static RunningGame Enter(int multiplier)
    {
        var game = new RunningGame();
        Start(game, multiplier);
        return game;
    }

    static void Start(RunningGame game, int multiplier)
    {
        Ask(game, multiplier);
        game.Host.Run(1.5f);
        Assert.Equal((GameplayStateEnum.Tower, TowerStateEnum.Playing), (Mode, Run.State));
    }

    static void Ask(RunningGame game, int multiplier) =>
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, multiplier)], "slot"));

    /// <summary>How much can be seen of the words that call for a tap.</summary>
    static float Call(RunningGame game) => game.Host.Element("start")!.Get<CanvasGroup>()!.Alpha;

    /// <summary>Taps when the slice is that far from the tower's middle, and returns how far it really was.</summary>
    static float DropAt(RunningGame game, float distance)
    {
        float offset = AimAt(game, distance);
        game.Host.Platform.Devices.Press();
        game.Host.Frame();
        game.Host.Release();
        game.Host.Run(0.1f);
        return offset;
    }

    static float AimAt(RunningGame game, float distance)
    {
        game.Host.MovePointer(game.Host.Element("start")!.RectTransform!.ScreenRect.Center);
        for (int frame = 0; frame < 400; frame++)
        {
            float offset = TowerEye.Offset(game.Host.Scene)!.Value;
            if (MathF.Abs(MathF.Abs(offset) - distance) < 0.05f) return offset;
            game.Host.Frame();
        }
        throw new TimeoutException("The slice never came there.");
    }

    static void AssertBackOnBoard(RunningGame game)
    {
        game.Host.Run(6);
        Assert.Equal((GameplayStateEnum.Ringroll, TowerStateEnum.None), (Mode, Run.State));
        Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        Assert.Empty(TowerEye.Slices(game.Host.Scene));
        Assert.True(game.Get<IRingrollActivity>().ActorViewController.ActorView!.ThisSceneObject!.ActiveInTree, "the token has gone");
    }

    static int Gold(RunningGame game) => game.Balance(GameCurrencyConsts.GOLD);
    static RegistryProfileComponent Registry(RunningGame game) => game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
}
