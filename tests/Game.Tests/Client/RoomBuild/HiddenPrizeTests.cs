using System.Numerics;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Profile;
using Engine;
using Features.Tutorials;
using Gameplay.Currencies;
using Services.Attention;
using Services.Commands;
using Services.Profile;
using Services.Profile.Inventory;
using Services.PushNotifications;

namespace Game.Tests.Client.RoomBuild;

public sealed class HiddenPrizeTests
{
    [Fact]
    public void AFinishedRoomHidesAPrizeAgainAndAgain()
    {
        var folder = new MemoryFolder();
        using (var game = Enter(folder, RoomStateEnum.GetRewards))
        {
            game.Host.Tap("complete");
            // The first prize comes without a wait.
            game.Host.Run(5);
            game.Host.Tap("find_prize");
            game.Host.Run(1);
            Assert.True(game.Shows("It's in here somewhere."));
            string before = Belongings(game);
            Take(game);
            Assert.NotEqual(before, Belongings(game));
            game.Host.Run(4);
            Assert.InRange(Left(game), 3580, 3600);
            Assert.True(game.Shows("00:59:5"));
            Assert.Empty(game.Errors);
            game.Host.Engine.Quit();
        }

        using (var game = Enter(folder))
        {
            game.Host.Run(3);
            int left = Left(game);
            Assert.InRange(left, 3000, 3599);
            // A clock that is set back neither lengthens the wait nor stops it.
            game.Host.Clock.UtcNow -= TimeSpan.FromMinutes(20);
            game.Host.Run(2);
            int leftThen = Left(game);
            Assert.InRange(leftThen, 1, left);
            game.Host.Run(10);
            Assert.InRange(Left(game), leftThen - 11, leftThen - 9);

            game.Host.Clock.UtcNow += TimeSpan.FromHours(1);
            game.Host.Run(4);
            string before = Belongings(game);
            Take(game);
            Assert.NotEqual(before, Belongings(game));
            Assert.InRange(Left(game), 3580, 3600);
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void InALaterRoomThePrizeComesAfterAnHour()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var prizes = game.Get<IHiddenPrizeService>();
        game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.indian] =
            new(RoomIdEnum.indian, 2) { BuildStep = game.Get<IRoomService>().GetRoomConfig(RoomIdEnum.indian)!.MaxBuildStep, RoomState = RoomStateEnum.Done };
        game.Get<IRoomService>().TryChangeRoomIndex(1, null);
        game.Host.Run(4);
        Assert.False(prizes.IsHiddenPrizeInCurrentRoomReadyToGet);
        game.Host.Clock.UtcNow += TimeSpan.FromHours(1);
        game.Host.Run(2);
        Assert.True(prizes.IsHiddenPrizeInCurrentRoomReadyToGet);
    }

    /// <summary>The panel only looks now and then, so the player comes back at different moments between two looks.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(3.15f)]
    [InlineData(3.3f)]
    public void WhoComesBackSeesThePrizeAnnouncedOnce(float seconds)
    {
        using var game = Enter(new MemoryFolder());
        game.Get<IRoomService>().TryChangeRoomIndex(1, null);
        game.Host.Run(seconds);
        game.Get<IRoomService>().TryChangeRoomIndex(-1, null);
        var curtain = game.Host.Element("curtain")!.Get<CanvasGroup>()!;
        game.Host.Until(() => curtain.Alpha == 1, "no curtain");
        var seen = new List<bool>();
        for (int i = 0; i < 150; i++)
        {
            game.Host.Frame();
            seen.Add(game.Host.Element("ready")?.Get<CanvasGroup>() is { Alpha: 1 });
        }
        Assert.True(seen[^1]);
        Assert.DoesNotContain(false, seen.SkipWhile(static isSeen => !isSeen));
    }

    /// <summary>The game is killed so many frames after the tap.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(40)]
    [InlineData(100)]
    public void WhoeverKillsTheGameHasThePrizeOrCanStillFindIt(int frames)
    {
        var folder = new MemoryFolder();
        string before;
        using (var game = Enter(folder))
        {
            game.Host.Run(4);
            game.Get<IProfileService>().Save("AppPaused", "");
            game.Host.Run(0.5f);
            before = Belongings(game);
            game.Host.TapWorld(Prize(game)!.Transform.Position + Vector3.UnitY);
            game.Host.Frames(frames);
        }
        using var next = new RunningGame(folder);
        next.Host.Run(2);
        Assert.Equal(Belongings(next) == before, next.Get<IHiddenPrizeService>().IsThereAnyHiddenPrizeToGet);
        if (frames >= 40) Assert.NotEqual(before, Belongings(next));
    }

    [Fact]
    public void NothingOpensByItselfUntilTheRewardHasLanded()
    {
        using var game = Enter(new MemoryFolder());
        game.Host.Run(4);
        game.Host.TapWorld(Prize(game)!.Transform.Position + Vector3.UnitY);
        game.Host.Run(0.1f);
        for (int i = 0; i < 100; i++)
        {
            Assert.True(game.Get<IGameCommandsService>().IsPlayerBusy);
            game.Host.Frame();
        }
    }

    [Fact]
    public void MarksLeadToThePrizeAndGoWithIt()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var rooms = game.Get<IRoomService>();
        var saved = game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms;
        saved[RoomIdEnum.japan] = new(RoomIdEnum.japan, 1) { BuildStep = rooms.CurrentRoomMaxBuildStep, RoomState = RoomStateEnum.Done };
        rooms.TryChangeRoomIndex(1, null);
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 0, BalanceChangeTypeEnum.SetZero, "test"));
        game.Host.Run(4);
        Assert.True(IsMarked(game, "go_build"));
        game.Host.Tap("go_build");
        game.Host.Run(3);
        Assert.True(IsMarked(game, "previous room"));
        game.Host.Tap("previous room");
        game.Host.Run(5);
        Assert.False(IsMarked(game, "next room"));
        Take(game);
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 0, BalanceChangeTypeEnum.SetZero, "test"));
        game.Host.Run(3);
        game.Host.Tap("close");
        game.Host.Run(3);
        Assert.False(IsMarked(game, "go_build"));
        Assert.Empty(game.Errors);
    }

    /// <summary>The player looks into the second room before searching the first one.</summary>
    [Fact]
    public void TheLessonComesWhereThePlayerSearches()
    {
        using var game = Enter(new MemoryFolder());
        var (rooms, prizes) = (game.Get<IRoomService>(), game.Get<IHiddenPrizeService>());
        game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.indian] =
            new(RoomIdEnum.indian, 2) { BuildStep = rooms.GetRoomConfig(RoomIdEnum.indian)!.MaxBuildStep, RoomState = RoomStateEnum.Done };
        prizes.SetHiddenPrizeReadyToGet(RoomIdEnum.indian);
        foreach (int way in (ReadOnlySpan<int>)[1, -1])
        {
            rooms.TryChangeRoomIndex(way, null);
            game.Host.Run(5);
            Assert.NotNull(Prize(game));
            prizes.TryToSearchReward();
            game.Host.Run(2);
            Assert.True(game.Get<ITutorialService>().IsToBeSeen(nameof(TutorialIdEnum.Tutorial_Focus_Room_HiddenPrizeView)));
        }
    }

    [Fact]
    public void TheNextPrizeIsAnnounced()
    {
        using var game = new RunningGame();
        game.Host.Run(1);
        game.Get<IHiddenPrizeService>().RestartHiddenPrizeTimer(RoomIdEnum.indian);
        game.Get<IHiddenPrizeService>().RestartHiddenPrizeTimer(RoomIdEnum.japan);
        var planned = game.Get<IPushNotificationsService>().AllPlannedNotifications.Values.Where(push => push.Id >= 10000).ToArray();
        Assert.Equal([(10000, 60), (11000, 1500), (12000, 2940)], planned.Select(push => (push.Id, push.IntervalMinutes)));
        Assert.All(planned, push => Assert.StartsWith("Tea house", push.Title));
    }

    /// <summary>In the first room, all built.</summary>
    static RunningGame Enter(IDataFolder folder, RoomStateEnum state = RoomStateEnum.Done)
    {
        var game = new RunningGame(folder);
        game.Host.Run(2);
        var rooms = game.Get<IRoomService>();
        (rooms.CurrentRoomData.BuildStep, rooms.CurrentRoomData.RoomState) = (rooms.CurrentRoomMaxBuildStep, state);
        game.Host.Tap("go_build");
        game.Host.Run(2);
        return game;
    }

    static void Take(RunningGame game)
    {
        game.Host.TapWorld(Prize(game)!.Transform.Position + Vector3.UnitY);
        game.Host.Run(0.5f);
        // It is being opened, and a second tap gives nothing more.
        string given = Belongings(game);
        game.Host.TapWorld(Prize(game)!.Transform.Position + Vector3.UnitY);
        game.Host.Run(3);
        Assert.Equal(given, Belongings(game));
        Assert.Null(Prize(game));
    }

    /// <summary>The prize, as long as it can be seen.</summary>
    static HiddenPrize3DView? Prize(RunningGame game) =>
        game.Host.Scene.Objects.Select(thing => thing.Get<HiddenPrize3DView>()).SingleOrDefault(view => view is { MeshView.ActiveInTree: true });

    static int Left(RunningGame game) => game.Get<IHiddenPrizeService>().GetHiddenRewardTimeElapsedSec(RoomIdEnum.japan);

    static bool IsMarked(RunningGame game, string button) =>
        game.Host.Element(button)!.GetInChildren<AttentionMarkViewComponent>()!.AttentionContainerCanvasGroup.Alpha > 0;

    static string Belongings(RunningGame game) => string.Join(' ', ((string[])[GameCurrencyConsts.GOLD, GameCurrencyConsts.DICE])
        .Select(currency => $"{game.Balance(currency)}")
        .Concat(((string[])["Cherry1", "Candy1"]).Select(item => $"{game.Get<IInventoryService>().GetCount(item)}")));
}
