using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Client.Gameplay.RoomBuild.Room.Views;
using Core.Events;
using Core.Modes;
using Engine;
using Features.Cutscenes;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Services.Commands;
using Services.JsonSerialization;
using Services.Navigation;
using Services.Profile;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomSwitchTests
{
    /// <summary>Seconds that a frame takes, and that every fifth one takes instead.</summary>
    public static TheoryData<float, float> Machines => new() { { 1 / 60f, 1 / 60f }, { 1 / 8f, 1 / 8f }, { 1 / 40f, 2 } };

    [Fact]
    public void ANewPlayerStandsInTheFirstRoom()
    {
        using var game = new RunningGame();
        var rooms = game.Get<IRoomService>();
        game.Host.Run(2);
        Assert.Equal((RoomIdEnum.japan, 1, 1, RoomStateEnum.Start),
            (rooms.CurrentRoomId, rooms.CurrentRoomIndex, rooms.SelectedRoomBuildStep, rooms.CurrentRoomState));
        Assert.True(rooms.IsIdle);
        Assert.NotNull(rooms.CurrentRoomSlots);
        Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ARoomThatCantBeShownDoesNotKeepThePlayerFromGoingOn()
    {
        using var game = StartWithTwoRooms();
        var rooms = game.Get<IRoomService>();
        var steps = new List<RoomSwitchStepEnum>();
        game.Get<IEventBus>().Subscribe<RoomEvents.RoomSwitchStateChanged>(change => steps.Add(change.SwitchStep));

        foreach (var (delta, room) in ((int, RoomIdEnum)[])[(1, RoomIdEnum.indian), (-1, RoomIdEnum.japan)])
        {
            bool isThere = false;
            Assert.True(rooms.TryChangeRoomIndex(delta, () => isThere = true));
            Assert.False(rooms.TryChangeRoomIndex(-delta, null));
            game.Host.Run(2);
            Assert.Equal((true, room), (isThere, rooms.CurrentRoomId));
            Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        }
        Assert.Equal((2, 1), (rooms.MaxAvailableRoomIndex, rooms.CurrentRoomIndex));
        Assert.NotNull(rooms.CurrentRoomSlots);
        Assert.Equal([.. Enum.GetValues<RoomSwitchStepEnum>(), .. Enum.GetValues<RoomSwitchStepEnum>()], steps);
        Assert.Contains(game.Errors, error => error.Contains("\"indain\""));
        Assert.Contains(game.Errors, error => error.Contains("nowhere"));
    }

    [Fact]
    public void WhoeverKillsTheGameInANewRoomFindsIt()
    {
        var folder = new MemoryFolder();
        using (var game = new RunningGame(folder))
        {
            game.Host.Run(2);
            game.Get<IRoomService>().TryChangeRoomIndex(1, null);
            game.Host.Frames(3);
        }
        using var next = new RunningGame(folder);
        next.Host.Run(2);
        Assert.Equal(2, next.Get<IRoomService>().CurrentRoomIndex);
    }

    [Fact]
    public void AnImpatientPlayerPassesOverNoRoom()
    {
        using var game = StartInFinishedRoom();
        var finger = PlaceOf(game, "next room");
        // The change of rooms has to wait for its turn.
        game.Get<IGameCommandsService>().IsOn = false;
        for (int i = 0; i < 4; i++)
        {
            game.Host.TapAt(finger);
            game.Host.Run(1);
        }
        game.Get<IGameCommandsService>().IsOn = true;
        game.Host.Run(2);
        Assert.Equal(RoomIdEnum.indian, game.Get<IRoomService>().CurrentRoomId);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ARoomCanBeLeftWhenTheWayThereIsOver()
    {
        using var game = StartInFinishedRoom();
        game.Host.Tap("next room");
        game.Host.Until(() => game.Host.Element("previous room") is { } back && UiPointer.Reaches(back), "no way back");
        var rooms = game.Get<IRoomService>();
        Assert.Equal((RoomIdEnum.indian, false), (rooms.CurrentRoomId, rooms.IsIdle));
        foreach (var room in (RoomIdEnum[])[RoomIdEnum.indian, RoomIdEnum.japan])
        {
            game.Host.Tap("previous room");
            game.Host.Run(3);
            Assert.Equal(room, rooms.CurrentRoomId);
        }
    }

    /// <summary>The reward of a room is offered a second after its last piece.</summary>
    [Fact]
    public void WhoGoesBackBeforeTheRewardIsOfferedIsNotPaidAgainForTheRoomBefore()
    {
        using var game = StartInFinishedRoom();
        var rooms = game.Get<IRoomService>();
        game.Host.Tap("next room");
        game.Host.Run(3);
        Assert.True(rooms.TryChangeRoomStep(rooms.CurrentRoomMaxBuildStep - 1));
        game.Host.Run(0.9f);
        game.Host.Tap("previous room");
        game.Host.Run(3);
        Assert.Equal((RoomIdEnum.japan, RoomStateEnum.Done), (rooms.CurrentRoomId, rooms.CurrentRoomState));
    }

    [Fact]
    public void TheBoardTellsHowFarANewRoomIs()
    {
        using var game = StartInFinishedRoom();
        game.Host.Tap("next room");
        game.Host.Run(3);
        game.Host.Tap("close");
        game.Host.Run(2);
        Assert.Equal("0%", game.Host.Element("go_build")!.Find("progress")!.Get<Label>()!.Text);
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void OnTheWayToTheNextRoomNothingOfTheOldOneIsSeenOrPressed(float frame, float fifthFrame)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("ScenariosConfig", """
            {"cutscene":[{"type":"Cutscene","id":"CutsceneIndianEnter",
                "conditionConfig":{"conditionType":"RoomSwitchStateChanged","enterRoomId":"indian","changeStep":"PreCheck"}}],
            "dialog":[{"type":"Dialog","id":"Dialog_India_Enter",
                "conditionConfig":{"conditionType":"RoomSwitchStateChanged","enterRoomId":"indian","changeStep":"PostCheck"}}]}
            """);
        using var game = StartInFinishedRoom(folder);
        var finger = PlaceOf(game, "next room");
        bool isThere = false;
        game.Get<IRoomService>().RoomIndexChangeEnded += _ => isThere = true;
        for (int i = 0; !(game.Host.Element("build") is { } build && UiPointer.Reaches(build)); i++)
        {
            Assert.True(i < 1000, "The room can't be built.");
            if (i % 5 == 0) game.Host.TapAt(finger);
            game.Host.Frame(i % 5 == 0 ? fifthFrame : frame);
            if (isThere)
            {
                Assert.True(game.Host.Element("cutscene") is not null || game.Host.Element("done") is null);
                continue;
            }
            SceneObject curtain = game.Host.Element("curtain")!, comic = game.Host.Element("cutscene") ?? curtain;
            var touched = UiPointer.At(finger)!.Transform;
            Assert.True(touched.IsWithin(comic.Transform) || touched.IsWithin(curtain.Transform));
            // The old room is seen in full until the comic covers it, with something on its page.
            var page = comic.Find("page")?.Get<CanvasGroup>();
            Assert.True(page is not { Alpha: > 0 } || comic.GetInChildren<CutsceneView>() is not null);
            Assert.True(page is { Alpha: 1 } || (curtain.Get<CanvasGroup>()!.Alpha == 0 && IsShown("room_layout_japan") && IsShown("ringrolltabledefault")));
        }
        Assert.Equal(RoomIdEnum.indian, game.Get<IRoomService>().CurrentRoomId);
        Assert.Empty(game.Errors);

        bool IsShown(string thing) => game.Host.Scene.Find(thing) is { ActiveInTree: true };
    }

    /// <summary>"Build" comes up where "Next" was.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 10f)]
    [InlineData(1 / 8f)]
    public void TapsThatWereMeantForATalkBuildNothing(float pace)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("ScenariosConfig", """
            {"dialog":[{"type":"Dialog","id":"Dialog_India_Enter",
                "conditionConfig":{"conditionType":"RoomSwitchStateChanged","enterRoomId":"indian","changeStep":"PostCheck"}}]}
            """);
        using var game = StartInFinishedRoom(folder);
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 100000, BalanceChangeTypeEnum.Deposit, "test"));
        var finger = PlaceOf(game, "next room");
        game.Host.Pace = pace;
        bool IsTalking() => game.Host.Element("dialog") is not null;
        while (!IsTalking()) Tap(0.35f);
        while (IsTalking()) Tap(0.35f);
        for (int i = 0; i < 5; i++) Tap(0.35f);
        Assert.Equal((RoomIdEnum.indian, 1), (game.Get<IRoomService>().CurrentRoomId, game.Get<IRoomService>().SelectedRoomBuildStep));

        // After one pause the player can build on and on.
        game.Host.Run(0.5f);
        for (int i = 0; i < 8; i++) Tap(0.5f);
        Assert.InRange(game.Get<IRoomService>().SelectedRoomBuildStep, 5, 9);

        void Tap(float pause)
        {
            game.Host.TapAt(finger);
            game.Host.Run(pause - 2 * pace);
        }
    }

    /// <summary>Several changes of rooms can be waiting for their turn.</summary>
    [Fact]
    public void OnlyTheLastRoomIsLeftStanding()
    {
        using var game = StartInFinishedRoom();
        game.Get<IGameCommandsService>().IsOn = false;
        for (int i = 0; i < 3; i++)
        {
            Assert.True(game.Get<IRoomService>().TryChangeRoomIndex(1, null));
            game.Host.Run(2);
        }
        game.Get<IGameCommandsService>().IsOn = true;
        game.Host.Run(4);
        Assert.Equal("room_layout_vintage", Assert.Single(game.Host.Scene.Objects, thing => thing.ActiveInTree && thing.Get<RoomView>() is not null).Name);
        Assert.True(UiPointer.Reaches(game.Host.Element("build")!));
    }

    [Theory]
    [MemberData(nameof(Machines))]
    public void TheFirstComicStaysUntilTheRoomStandsBehindIt(float frame, float fifthFrame)
    {
        var folder = new MemoryFolder();
        QuietStart.AnswerConsent(folder);
        using var game = new RunningGame(folder, isQuiet: false);
        game.Host.Until(() => game.Host.Element("skip") is not null, "no comic");
        game.Host.Tap("skip");
        for (int i = 0; i < 8; i++) TakeTime();
        for (int i = 0; game.Host.Element("cutscene")!.Get<CanvasGroup>()!.Alpha == 1; i++) game.Host.Frame(i % 5 == 0 ? fifthFrame : frame);
        Assert.True(GameplayActivity.Instance.IsVisible);
        Assert.NotNull(game.Get<IRoomService>().CurrentRoomSlots);
        Assert.True(game.Get<IGameNavigationService>().IsIn(nameof(GameLocationEnum.Build), static phase => phase == GameScopeChangeTypeEnum.AfterEnterCalled));
        Assert.Null(game.Host.Element("roll_dice"));

        // Keeps the main thread so busy that the game's own tasks wait some frames for their turn.
        void TakeTime()
        {
            game.Host.Clock.Advance(0.01f);
            MainLoop.Post(TakeTime);
        }
    }

    /// <summary>The board stands in the room: it has to come back whatever is missing there.</summary>
    [Theory]
    [InlineData("Rooms", """{"roomPresets":{}}""")]
    [InlineData("Rooms", """{"roomPresets":{"japan":{"id":2,"viewName":"nowhere","lightId":"none","studioId":"none","steps":[{"type":"BUILD","step":2}]}}}""")]
    [InlineData("RoomsOrder", """{"roomsOrder":[]}""")]
    [InlineData("RoomPointer", """{"pointerViewName":"nowhere"}""")]
    [InlineData("Economy_RoomParametricPrices", """{"parametricPrices":{}}""")]
    public void AMissingRecordOrTemplateKeepsNobodyFromPlaying(string config, string json)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig(config, json);
        using var game = new RunningGame(folder);
        game.Host.Run(2.5f);
        game.Host.Tap("go_build");
        game.Host.Run(2);
        game.Host.Tap("close");
        game.Host.Run(2);
        Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        int dice = game.Balance(GameCurrencyConsts.DICE);
        game.Host.Tap("roll_dice");
        game.Host.Run(0.5f);
        Assert.True(game.Balance(GameCurrencyConsts.DICE) < dice);
    }

    [Fact]
    public void ConditionsFollowTheRooms()
    {
        using var game = StartWithTwoRooms();
        var rooms = game.Get<IRoomService>();

        // Expected in the first room before and after its first step, and in the second room.
        (string Json, bool[] Expected)[] cases =
        [
            ("""{"conditionType":"RoomIndex","roomIndex":2,"compareType":4}""", [false, false, true]),
            ("""{"conditionType":"RoomId","roomId":"JAPAN","compareType":32}""", [true, true, false]),
            ("""{"conditionType":"NextRoomId","roomId":"indian","compareType":32}""", [false, false, true]),
            ("""{"conditionType":"RoomProgressReached","roomIndex":1,"roomStep":2}""", [false, true, true]),
            ("""{"conditionType":"RoomState","roomState":40}""", [false, true, false]),
            ("""{"conditionType":"RoomSwitchStateChanged","enterRoomId":"indian","changeStep":"PostCheck"}""", [false, false, true]),
            ("""{"conditionType":"RoomCurrentStepProductIdMatched","purchaseProductIdRegex":"^product_build"}""", [true, true, true]),
            ("""{"conditionType":"RoomCurrentStepProductIdMatched","purchaseProductIdRegex":"("}""", [false, false, false]),
            ("""
            {"conditionType":"Combined","combineType":"OR","conditions":[{"conditionType":"IsAnyRoomStepBuildEnough"},
            {"conditionType":"EventTrigger","eventTriggerId":"RoomIndexChangeEnded","passState":1}]}
            """, [true, true, false]),
        ];
        bool[] answers = new bool[cases.Length];
        for (int i = 0; i < cases.Length; i++)
        {
            Assert.True(game.Get<IJsonParserService>().TryDeserialize<GameConditionConfig>(cases[i].Json, out var config));
            var (condition, at) = (game.Get<IGameConditionsService>().CreateConditionModel(config), i);
            answers[at] = condition.IsPassed;
            condition.Checked += () => answers[at] = condition.IsPassed;
        }

        Check(0);
        rooms.TryChangeRoomStep(1);
        Check(1);
        rooms.TryChangeRoomIndex(1, null);
        game.Host.Run(2);
        Check(2);

        void Check(int moment)
        {
            for (int i = 0; i < cases.Length; i++)
                Assert.True(cases[i].Expected[moment] == answers[i], $"At moment {moment}: {cases[i].Json}");
        }
    }

    /// <summary>If one step can't be read, all rooms stay as they are built in: a room with a gap could never be finished.</summary>
    [Theory]
    [InlineData("unblock", true)]
    [InlineData("demolish", false)]
    public void RoomsCanBeConfiguredFromOutside(string type, bool isReadable)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("Rooms", $$$$"""{"roomPresets":{"japan":{"id":2,"viewName":"room_layout_japan","steps":[{"type":"{{{{type}}}}","step":2}]}}}""");
        using var game = new RunningGame(folder);
        var room = game.Get<IRoomService>().CurrentRoomConfig!;
        Assert.Equal((isReadable, isReadable ? RoomStepTypeEnum.UNBLOCK : RoomStepTypeEnum.BUILD), (room.Steps.Length == 1, room.Steps[0].StepType));
    }

    static RunningGame StartInFinishedRoom(IDataFolder? folder = null)
    {
        var game = new RunningGame(folder);
        game.Host.Run(1);
        game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.japan] =
            new(RoomIdEnum.japan, 1) { BuildStep = game.Get<IRoomService>().CurrentRoomMaxBuildStep, RoomState = RoomStateEnum.Done };
        game.Host.Tap("go_build");
        game.Host.Run(2);
        return game;
    }

    static Vector2 PlaceOf(RunningGame game, string element) => game.Host.Element(element)!.RectTransform!.ScreenRect.Center;

    /// <summary>Only the first can be shown.</summary>
    static RunningGame StartWithTwoRooms()
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("RoomsOrder", """{"roomsOrder":["none","japan","indain","indian"]}""");
        folder.WriteConfig("Rooms", """
            {"roomPresets":{
                "japan":{"id":2,"viewName":"room_layout_japan","lightId":"light_japan","studioId":"japan",
                    "steps":[{"type":"BUILD","step":2},{"type":"BUILD","step":3}]},
                "indian":{"id":4,"viewName":"nowhere","lightId":"light_indian","studioId":"indian",
                    "steps":[{"type":"BUILD","step":2},{"type":"BUILD","step":3}]}}}
            """);
        var game = new RunningGame(folder);
        game.Host.Run(2);
        return game;
    }
}
