using System.Numerics;
using Client.Common.Scenarios;
using Client.Gameplay;
using Core.Common;
using Engine;
using Features.Tutorials;
using Game.Tests.Services.Profile;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Profile;

namespace Game.Tests.Features;

public sealed class TutorialTests : IDisposable
{
    const string ToMerge = nameof(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToMerge2);

    readonly RunningGame _game = new();
    readonly List<string> _heard = [];

    public TutorialTests() => _game.Host.Run(1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AFocusStaysOnItsButtonInEveryWindowAndOneTapDoesWhatThatDoes()
    {
        Show(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToBuild);
        _game.Host.Run(0.2f);
        // Too early: it is only just appearing.
        _game.Host.TapAt(Screen.Size / 2);
        Assert.Equal(GameplayStateEnum.Ringroll, Mode);
        foreach (var (width, height) in (ReadOnlySpan<(int, int)>)[(540, 960), (1200, 800), (1920, 1080), (400, 1200), (400, 900), (1200, 700)])
        {
            _game.Host.Platform.Window.Size = new(width, height);
            _game.Host.Run(1);
            Rect hole = Place("focus area"), button = _game.Host.Element("go_build")!.Find("whole")!.RectTransform!.ScreenRect;
            Assert.True((hole.Min - button.Min).Length() < 2 && MathF.Abs(hole.MaxX - button.MaxX) < 2, $"{hole} {button}");
        }
        // Beside it a tap only ends the lesson.
        _game.Host.TapAt(Screen.Size / 2);
        _game.Host.Run(1);
        Assert.Equal((GameplayStateEnum.Ringroll, null), (Mode, _game.Host.Element("focus area")));

        Show(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToBuild);
        _game.Host.Run(1);
        var place = _game.Host.Element("focus area")!.RectTransform!.ScreenRect.Center;
        // There was no time to read yet.
        _game.Host.TapAt(Screen.Size / 2);
        _game.Host.TapAt(place);
        _game.Host.TapAt(place);
        _game.Host.Run(1);
        Assert.Equal((GameplayStateEnum.RoomBuild, null), (Mode, _game.Host.Element("focus area")));
        Assert.Equal(["Tutorial_Focus_Ringroll_ButtonGoToBuild done", "Tutorial_Focus_Ringroll_ButtonGoToBuild done"], _heard);
        Assert.Empty(_game.Errors);
    }

    [Theory]
    [InlineData(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToBuild, "go_build")]
    [InlineData(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToMerge2, "go_merge2")]
    public void NeitherTheDarkNorTheHandCoversWhatALessonPointsAt(TutorialIdEnum lesson, string name)
    {
        Show(lesson);
        _game.Host.Run(1);
        var button = _game.Host.Element(name)!;
        Rect hole = Place("focus area"), picture = button.GetInChildren<Image>()!.RectTransform!.ScreenRect;
        Rect caption = button.GetInChildren<Label>()!.RectTransform!.ScreenRect;
        Assert.True(hole.Contains(picture.Min) && hole.Contains(picture.Max), $"{hole} {picture}");
        var fromCaption = Vector2.Abs(Place("hand").Center - caption.Center) - caption.Size / 2;
        Assert.True(MathF.Max(fromCaption.X, fromCaption.Y) > caption.Height / 2, $"{Place("hand")} {caption}");
    }

    /// <summary>Somebody who has played for long meets several lessons at once.</summary>
    [Fact]
    public void WhatATapAsksForComesBeforeTheNextLesson()
    {
        using var game = StartWithSeveralLessons();
        game.Host.Until(() => game.Shows("Three small jobs"), "no lesson");
        game.Host.Run(0.5f);
        game.Host.TapAt(game.Host.Element("focus area")!.RectTransform!.ScreenRect.Center);
        game.Host.Run(3);
        Assert.Equal((true, false), (game.Shows("Today's jobs"), game.Shows("cherries turn into cake")));
        game.Host.Tap("close");
        // A player who finds the way alone needs no lesson about it.
        game.Host.Run(0.5f);
        Assert.DoesNotContain(ToMerge, Passed(game));
        game.Host.Tap("go_merge2");
        game.Host.Run(0.5f);
        Assert.Contains(ToMerge, Passed(game));
        game.Host.Until(() => game.Shows("Next"), "nobody says what to do there");
        Assert.False(game.Shows("cherries turn into cake"));
    }

    [Fact]
    public void BetweenTwoLessonsThereIsTimeToPlay()
    {
        using var game = StartWithSeveralLessons();
        game.Host.Until(() => game.Shows("Three small jobs"), "no lesson");
        game.Host.Run(2);
        game.Host.TapAt(Screen.Size / 2);
        double since = EngineTime.Now;
        game.Host.Until(
            () =>
            {
                // Presents and offers come in between.
                if (!game.Host.TryTap("take")) game.Host.TryTap("close");
                return game.Shows("cherries turn into cake");
            },
            "no second lesson");
        Assert.InRange(EngineTime.Now - since, 10, 20);
    }

    RunningGame StartWithSeveralLessons()
    {
        _game.Dispose();
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, """
            {"components":{"Registry":{"type":"Registry","ints":{"RRRollsDoneInt":9,"BuildStepsDoneInt":9,"RoomsDoneInt":9},
            "bools":{"GameTasksEnabledBool":true,"M2EnabledBool":true}},
            "Scenario":{"type":"Scenario","passedStepIds":["CutsceneIntro","SwitchToBuildStateIntro","Dialog_Intro_Ringroll_Enter",
            "Tutorial_Focus_Ringroll_ButtonRollDice","Tutorial_Focus_Ringroll_ButtonGoToBuild"]}}}
            """u8.ToArray());
        QuietStart.AnswerConsent(folder);
        return new(folder, isQuiet: false);
    }

    [Fact]
    public void NothingComesOverAnAnswerThatIsBeingRead()
    {
        var commands = _game.Get<IGameCommandsService>();
        _game.Host.Run(1);
        Assert.False(commands.IsPlayerBusy);
        _game.Host.Tap("not available");
        _game.Host.Run(1);
        Assert.True(commands.IsPlayerBusy);
        _game.Host.Run(3);
        Assert.False(commands.IsPlayerBusy);
    }

    /// <summary>The button is in finished rooms only, and the player comes back in the middle of the next one.</summary>
    [Fact]
    public void ALessonWaitsForAButtonThatHasNotBeenThereYet()
    {
        _game.Dispose();
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, """
            {"components":{"Registry":{"type":"Registry","ints":{"RRRollsDoneInt":9,"BuildStepsDoneInt":16,"RoomsDoneInt":1}},
            "Rooms":{"type":"Rooms","rooms":{"japan":{"id":"japan","index":1,"buildStep":15,"roomState":"Done"},
            "indian":{"id":"indian","index":2,"buildStep":1,"roomState":"InProgress"}},"currentRoomId":"indian"},
            "Scenario":{"type":"Scenario","passedStepIds":["CutsceneIntro","SwitchToBuildStateIntro","Dialog_Japan_Enter","Dialog_Intro_Ringroll_Enter",
            "Tutorial_Focus_Ringroll_ButtonRollDice","Tutorial_Focus_Ringroll_ButtonGoToBuild","Tutorial_Focus_Room_ButtonBuild",
            "Tutorial_Focus_Ringroll_ButtonRollMultiplier","Tutorial_Focus_Ringroll_ButtonGoToMerge2","Dialog_Japan_Done","CutsceneIndianEnter",
            "Dialog_India_Enter"]}}}
            """u8.ToArray());
        QuietStart.AnswerConsent(folder);
        using var game = new RunningGame(folder, isQuiet: false);
        game.Host.Run(3);
        game.Host.Tap("take");
        game.Host.Run(5);
        game.Host.Tap("go_build");
        game.Host.Run(10);
        Assert.Null(game.Host.Element("focus area"));
        game.Host.Tap("previous room");
        // The player has gone to the next room already, so there is no lesson about how to get there.
        game.Host.Until(() => game.Host.Element("focus area") is not null, "no lesson");
        Assert.True(game.Shows("Somebody hid a present"));
        Assert.Empty(game.Errors);
    }

    /// <summary>Also when a finger that still taps keeps the lesson waiting.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void NothingLiesOverTheLessonOfTheFirstTower(bool isTapping)
    {
        _game.Dispose();
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, """
            {"components":{"Registry":{"type":"Registry","ints":{"RRRollsDoneInt":9}},
            "Scenario":{"type":"Scenario","passedStepIds":["CutsceneIntro","SwitchToBuildStateIntro","Dialog_Japan_Enter","Dialog_Intro_Ringroll_Enter",
            "Tutorial_Focus_Ringroll_ButtonRollDice","Tutorial_Focus_Ringroll_ButtonGoToBuild"]}}}
            """u8.ToArray());
        QuietStart.AnswerConsent(folder);
        using var game = new RunningGame(folder, isQuiet: false);
        game.Host.Run(3);
        game.Host.Tap("take");
        game.Host.Run(5);
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, 1)], "slot"));
        if (isTapping) game.Host.Press(Screen.Size / 2);
        game.Host.Run(0.3f);
        game.Host.Release();
        game.Host.Until(() => game.Shows("Neat towers pay more"), "no lesson");
        for (int frame = 0; frame < 60; frame++, game.Host.Frame()) Assert.Null(game.Host.Element("tooltip_reward"));
    }

    [Fact]
    public void WhatCannotBeShownIsAnsweredOnce()
    {
        Show(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonRollDice);
        _game.Host.Run(0.1f);
        Show(TutorialIdEnum.Tutorial_Focus_Merge2_Mission);
        Assert.Equal(["Tutorial_Focus_Ringroll_ButtonRollDice failed", "Tutorial_Focus_Merge2_Mission failed"], _heard);

        Show(TutorialIdEnum.Tutorial_Info_Tower, TutorialTypeEnum.InfoPopup);
        _game.Host.Run(1);
        Assert.True(_game.Shows("Neat towers pay more"));
        _game.Host.Tap("ok");
        _game.Host.Run(1);
        Assert.Equal("Tutorial_Info_Tower done", _heard[^1]);
        Assert.Equal(3, _heard.Count);
        _game.Host.Tap("roll_dice");
    }

    Rect Place(string name) => _game.Host.Element(name)!.RectTransform!.ScreenRect;

    static IEnumerable<string> Passed(RunningGame game) => game.Get<IProfileService>().GetProfileComponent<ScenarioProfileComponent>().PassedStepIds;

    static GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine!.CurrentState;

    void Show(TutorialIdEnum id, TutorialTypeEnum type = TutorialTypeEnum.OverlayFocus) => _game.Get<ITutorialService>().ShowTutorial(
        new(id, type, new Callback(() => _heard.Add($"{id} done"), _ => _heard.Add($"{id} failed")), "test"));
}
