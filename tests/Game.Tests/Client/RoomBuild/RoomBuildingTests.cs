using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Views;
using Content.Models.Rooms;
using Content.Ui.Kit;
using Core.Audio;
using Core.Events;
using Engine;
using Gameplay.Currencies;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomBuildingTests
{
    [Fact]
    public void AStepIsPaidBuiltAndShown()
    {
        using var game = Enter(step: 1);
        int last = game.Get<IRoomService>().CurrentRoomMaxBuildStep;
        Assert.Equal(($"1/{last}", "1", "Tea house"), (game.Text("steps"), game.Text("room index"), game.Text("room name")));
        Assert.Equal("japan_doors_broken", Shown(game, 2));
        Assert.True(HasFlag(game, 2));
        int gold = game.Balance("gold"), price = (int)game.Get<IRoomService>().GetCurrentRoomNextStepPrice()!.FirstPriceValue;
        var camera = Camera.Active!.Transform.Position;

        game.Host.Tap("build");
        game.Host.Run(3);
        Assert.True(System.Numerics.Vector3.Distance(camera, Camera.Active!.Transform.Position) > 1);
        Assert.Equal((2, gold - price), (game.Get<IRoomService>().SelectedRoomBuildStep, game.Balance("gold")));
        Assert.Equal(("japan_doors_ready", $"2/{last}"), (Shown(game, 2), game.Text("steps")));
        Assert.False(HasFlag(game, 2));
        game.Host.Tap("close");
        game.Host.Run(2);
        Assert.Equal($"{MathF.Round(100f / (last - 1))}%", game.Host.Element("go_build")!.Find("progress")!.Get<Label>()!.Text);
        Assert.Empty(game.Errors);
    }

    /// <summary>While a new piece arrives the button stays down, and remembers one press.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 10f)]
    public void EachPressOfAQuickFingerBuildsOnePiece(float frame)
    {
        using var game = Enter(step: 1, gold: 100_000);
        var build = game.Host.Element("build")!;
        var face = build.Get<ButtonLook>()!.Face.RectTransform!;
        for (int i = 0; i < 10; i++)
        {
            double pressed = EngineTime.Now;
            game.Host.TapAt(build.RectTransform!.ScreenRect.Center);
            while (EngineTime.Now < pressed + 0.3) game.Host.Frame(frame);
            if (i == 0) Assert.True(face.AnchoredPosition.Y < -1);
            while (EngineTime.Now < pressed + 0.5) game.Host.Frame(frame);
        }
        game.Host.Run(2);
        Assert.Equal((11, 0f), (game.Get<IRoomService>().SelectedRoomBuildStep, face.AnchoredPosition.Y));

        // A player who leaves meanwhile buys nothing more.
        game.Host.Tap("build");
        game.Host.Run(0.2f);
        game.Host.Tap("build");
        RoomBuildActivity.Instance.SetActiveAsync(false).Forget();
        game.Host.Run(2);
        Assert.Equal(12, game.Get<IRoomService>().SelectedRoomBuildStep);
    }

    /// <summary>The rewards are still flying then, and the camera on its way to the next step or back to the whole room.</summary>
    [Theory]
    [InlineData("build")]
    [InlineData("complete")]
    public void WhoLeavesAtOnceFindsTheBoardWhereItWas(string pressed)
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var camera = Camera.Active!.Transform;
        var place = camera.Position;
        var rooms = game.Get<IRoomService>();
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 10_000, BalanceChangeTypeEnum.Deposit, "test"));
        if (pressed == "complete") rooms.CurrentRoomData.BuildStep = rooms.CurrentRoomMaxBuildStep;
        game.Host.Tap("go_build");
        game.Host.Run(4);
        game.Host.Tap(pressed);
        game.Host.Run(0.2f);
        game.Host.Tap("close");
        game.Host.Run(4);
        Assert.True(System.Numerics.Vector3.Distance(place, camera.Position) < 0.1f, $"{place} {camera.Position}");
    }

    [Fact]
    public void WhoLacksTheGoldBuildsNothing()
    {
        using var game = Enter(step: 1, gold: 1);
        game.Host.Tap("build");
        game.Host.Run(2);
        Assert.Equal((1, "japan_doors_broken"), (game.Get<IRoomService>().SelectedRoomBuildStep, Shown(game, 2)));
    }

    /// <summary>Both buttons lie on the same spot, and the way from one to the other is short.</summary>
    [Fact]
    public void WhoTapsOnAfterTheGoldIsGoneRollsNoDice()
    {
        using var game = Enter(step: 1, gold: 60, isByButton: true);
        var build = game.Host.Element("build")!.RectTransform!.ScreenRect.Center;
        int dice = game.Balance("dice");
        game.Host.Until(() =>
        {
            game.Host.TapAt(build);
            game.Host.Run(0.15f);
            return game.Host.Element("roll_dice") is not null;
        }, "nothing leads to the board");
        for (int i = 0; i < 4; i++)
        {
            game.Host.TapAt(build);
            game.Host.Run(0.15f);
        }
        Assert.Equal((2, dice), (game.Get<IRoomService>().SelectedRoomBuildStep, game.Balance("dice")));
        game.Host.Run(0.5f);
        game.Host.Tap("roll_dice");
        game.Host.Run(0.2f);
        Assert.Equal(dice - 1, game.Balance("dice"));
    }

    [Fact]
    public void TheCameraStaysAtTheLastPieceAndGoesBackWithTheReward()
    {
        using var game = Enter(step: ^3, keys: 5);
        var whole = SeenAt();
        game.Host.Tap("build");
        game.Host.Run(3);
        var last = SeenAt();
        game.Host.Tap("build");
        game.Host.Run(0.6f);
        Assert.Equal(RoomStateEnum.GetRewards, game.Get<IRoomService>().CurrentRoomState);
        Assert.Null(game.Host.Element("complete"));
        game.Host.Until(() => game.Host.Element("complete") is not null, "the reward is not offered", 1);
        Assert.InRange(System.Numerics.Vector3.Distance(last, SeenAt()), 0, 2);
        game.Host.Tap("complete");
        game.Host.Run(2);
        Assert.InRange(System.Numerics.Vector3.Distance(whole, SeenAt()), 0, 2);

        // In pixels.
        static System.Numerics.Vector3 SeenAt() => Camera.Active!.WorldToScreen(default) with { Z = 0 };
    }

    [Fact]
    public void AnOpenedLockIsGoneAndTakesAllKeys()
    {
        using var game = Enter(step: 13, keys: 5);
        game.Host.Tap("build");
        game.Host.Run(4);
        Assert.Equal((14, 0), (game.Get<IRoomService>().SelectedRoomBuildStep, game.Balance("key")));
        Assert.Equal(0, Place(game, 14).Find("active")!.Transform.WorldScale.X, 3);
    }

    [Fact]
    public void ARoomThatIsEnteredAgainIsAsItWasLeft()
    {
        using var game = Enter(step: 14);
        var room = game.Get<IRoomService>().GetRoomViewModel(RoomIdEnum.japan)!;
        room.Dispose();
        game.Host.Run(0.2f);
        room.InitAsync(null).Forget();
        game.Host.Run(1);
        Assert.Equal(("japan_doors_ready", "japan_cat_broken", 0f), (Shown(game, 2), Shown(game, 15), Place(game, 14).Find("active")!.Transform.WorldScale.X));
        Assert.True(HasFlag(game, 15));
        Assert.Single(game.Host.Scene.Objects, thing => thing is { ActiveInTree: true, Name: "lamp" } && thing.Get<WorldLight>() is not null);
        Assert.Empty(game.Errors);
    }

    /// <summary>Flag and worn walls go with the broken piece, decoration comes with the new one, and locks are only seen while the player builds.</summary>
    [Fact]
    public void TheWallsAndTheLockFollowWhatThePlayerDoes()
    {
        using var game = Enter(step: 2);
        Assert.Equal([true, true, false, false, false], Around());
        Assert.True(IsLockSeen());
        game.Host.Tap("build");
        game.Host.Run(4);
        Assert.Equal([false, false, true, true, true], Around());
        RoomBuildActivity.Instance.SetActiveAsync(false).Forget();
        game.Host.Run(1);
        Assert.False(IsLockSeen());

        bool[] Around() => [.. Place(game, 3).Transform.Children.Where(part => part.SceneObject.Name == "around")
            .Select(part => part.Children[0].SceneObject.ActiveSelf)];
        bool IsLockSeen() => Place(game, 14).Find("active")!.ActiveInTree;
    }

    [Fact]
    public void AFinishedRoomOpensTheNextUntilTheLastSaysThatThereIsNoneYet()
    {
        using var game = Enter(step: ^1);
        game.Host.Tap("complete");
        game.Host.Run(4.5f);
        game.Host.Tap("next room");
        game.Host.Run(2);
        var rooms = game.Get<IRoomService>();
        Assert.Equal((RoomIdEnum.indian, "Palace hall", $"1/{rooms.CurrentRoomMaxBuildStep}"),
            (rooms.CurrentRoomId, game.Text("room name"), game.Text("steps")));
        Assert.Equal("indian_carpet_broken", Shown(game, 2));

        rooms.TryChangeRoomIndex(-1, null);
        game.Host.Run(2);
        rooms.TryChangeRoomIndex(1, null);
        game.Host.Run(2);
        Assert.StartsWith("370", game.Text("price"));

        do
        {
            game.Host.Run(2);
            Assert.True(rooms.TryChangeRoomStep(rooms.CurrentRoomMaxBuildStep - 1));
            game.Host.Run(1.5f);
        }
        while (rooms.TryChangeRoomIndex(1, null));
        game.Host.Run(0.3f);
        Assert.Equal(RoomDesigns.Playable[^1].Name, rooms.CurrentRoomId.ToString());
        Assert.True(game.Shows("That was the last room!"));
        Assert.False(rooms.IsNewRoomWaitingToStart);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ATapOnTheLockTellsHowToOpenIt()
    {
        using var game = Enter(step: 5);
        var room = game.Get<IRoomService>().GetRoomViewModel(RoomIdEnum.japan)!;
        game.Host.TapWorld(room.GetItemViewModel(14)!.AttentionPointCoords + System.Numerics.Vector3.UnitY);
        game.Host.Run(0.3f);
        Assert.True(game.Shows("Opens with keys, in its turn"));
    }

    [Theory]
    [InlineData(1, "merge2_block_clicked")]
    [InlineData(5, "room_item_show")]
    public void PiecesAnswerATap(int step, string sound)
    {
        using var game = Enter(step);
        var heard = new List<string>();
        game.Get<IEventBus>().Subscribe<AudioGameEvents.PlaySoundByKeyEvent>(played => heard.Add(played.Key));
        var cushions = Place(game, 5).Find("item")!.Transform;
        game.Host.TapWorld(cushions.Position + 0.2f * System.Numerics.Vector3.UnitY);
        game.Host.Run(0.25f);
        Assert.Contains(sound, heard);
        var shown = cushions.Children.First(item => item.SceneObject.ActiveSelf).SceneObject.Find("shown")!.Transform;
        Assert.True(shown.LocalScale != System.Numerics.Vector3.One || shown.LocalRotation != System.Numerics.Quaternion.Identity);
    }

    /// <summary>Also for rooms that are added later.</summary>
    [Fact]
    public void EveryRoomHasAPlaceAndTwoLooksForEachOfItsSteps()
    {
        using var game = new RunningGame();
        var names = game.Host.Engine.Catalogue.Entries.Select(entry => entry.Key.Split('/', '.')[^2]).ToHashSet();
        var gaps = new List<string>();
        foreach (var design in RoomDesigns.Playable)
        {
            var room = game.Get<IRoomService>().GetRoomConfig(Enum.Parse<RoomIdEnum>(design.Name))!;
            var layout = game.Host.Engine.Catalogue.Entries.First(entry => entry.Key.EndsWith($"{room.ViewName}.object", StringComparison.Ordinal));
            var places = ((Template)layout.Load()).Make().Get<RoomView>()!.ItemContainers.ToDictionary(place => place.Step);
            foreach (var step in room.Steps)
            {
                bool isLock = step.StepType == RoomStepTypeEnum.UNBLOCK;
                if (!places.TryGetValue(step.Step, out var place) || isLock != (place.ReadyAssetName.Length == 0)) gaps.Add($"{design.Name} {step.Step}");
                else if (!names.Contains(place.BrokenAssetName) || (!isLock && !names.Contains(place.ReadyAssetName))) gaps.Add(place.BrokenAssetName);
            }
            Assert.NotEmpty(design.PrizePlaces);
            Assert.Contains($"light_{design.Name}", names);
        }
        Assert.Empty(gaps);
    }

    /// <param name="step">1 is the room as it is found, ^1 the finished room.</param>
    static RunningGame Enter(Index step, int gold = 100000, int keys = 0, bool isByButton = false)
    {
        var game = new RunningGame();
        game.Host.Run(2.5f);
        var currencies = game.Get<IGameCurrencyService>();
        foreach (var (currency, amount) in ((string, int)[])[("gold", gold), ("key", keys)])
        {
            currencies.ChangeBalance(new(currency, 0, BalanceChangeTypeEnum.SetZero, "test"));
            currencies.ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "test"));
        }
        var rooms = game.Get<IRoomService>();
        int built = step.GetOffset(rooms.CurrentRoomMaxBuildStep + 1) - 1;
        if (built > 0) rooms.TryChangeRoomStep(built);
        if (isByButton) game.Host.Tap("go_build");
        else RoomBuildActivity.Instance.SetActiveAsync(true).Forget();
        game.Host.Run(1.5f);
        return game;
    }

    /// <summary>The template of the look that stands at the step's place.</summary>
    static string Shown(RunningGame game, int step) =>
        Assert.Single(Place(game, step).Find("item")!.Transform.Children, item => item.SceneObject.ActiveSelf).SceneObject.Name;

    static bool HasFlag(RunningGame game, int step) => Place(game, step).Find("room_item_flag")!.ActiveInTree;

    /// <summary>In the room that is shown: others lie idle.</summary>
    static SceneObject Place(RunningGame game, int step) =>
        game.Host.Scene.Objects.First(thing => thing.Name == $"step_{step}" && thing.ActiveInTree);
}
