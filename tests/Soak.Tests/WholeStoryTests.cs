using System.Diagnostics.CodeAnalysis;
using Client.Common.Scenarios;
using Client.Gameplay;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Core.Events;
using Core.UI.Fly;
using Core.UI.Popups;
using Engine;
using Features.Cutscenes;
using Features.Dialogs;
using Features.Tutorials;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using static Client.Common.Scenarios.ScenarioStepIdEnum;

namespace Soak.Tests;

/// <summary>Plays like somebody who does whatever the game shows, by the pointer. Gold and keys are no object.</summary>
public sealed class WholeStoryTests : IDisposable
{
    const string Lesson = "tutorialfocusscreenview";

    static readonly string[] Voices = ["cutscene", "dialog", Lesson];

    static readonly ScenarioStepIdEnum[] Introduction =
    [
        CutsceneIntro, SwitchToBuildStateIntro, Dialog_Japan_Enter, Tutorial_Focus_Room_ButtonBuild, Tutorial_Focus_Room_FirstBlockEncounter,
        Tutorial_Focus_Room_KeysBalance, Dialog_Intro_Ringroll_Enter, Tutorial_Focus_Ringroll_ButtonRollDice,
    ];

    readonly List<ScenarioStepIdEnum> _told = [];
    readonly HashSet<string> _windows = [];
    readonly List<string> _warnings = [];
    RunningGame _game;
    int _rolls, _arrivals;

    public WholeStoryTests() => Start();

    /// <summary>Each time on another day.</summary>
    [MemberNotNull(nameof(_game))]
    void Start(IDataFolder? folder = null)
    {
        var today = _game?.Host.Clock.UtcNow.AddDays(1);
        _game?.Dispose();
        _game = new(folder, isQuiet: false, onWarning: _warnings.Add, time: today);
        _game.Get<IScenarioService>().BlockCompleted += block => _told.Add(Enum.Parse<ScenarioStepIdEnum>(block.Id));
        EventBus.Instance.Subscribe<DiceRollGameEvents.DiceRollStartEvent>(_ => _rolls++);
        EventBus.Instance.Subscribe<DiceRollGameEvents.DiceRollEndEvent>(_ => _arrivals++);
        EventBus.Instance.Subscribe<PopupGameEvents.PopupOpenedEvent>(opened => _windows.Add(opened.PopupType));
    }

    bool IsMoreToCome => _game.Get<IGameCommandsService>().AllCommands.Any(static one => one.CanComeNow);

    static GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine!.CurrentState;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void EveryStepOfTheStoryComesOnceAndInItsOrder()
    {
        // A player who reads everything.
        Play(() => _rolls > 0, secondsPerTap: 2);
        Assert.InRange(EngineTime.Now, 20, 60);
        // Nothing else opens meanwhile.
        Assert.Equal(["Cutscene", "Dialog"], _windows);
        Assert.Equal(Introduction, _told);
        // The first press has rolled, and nobody speaks before the token has arrived.
        Play(() => _game.Host.Element(Lesson) is not null, secondsPerTap: 0.3f);
        Assert.Equal((1, 1), (_rolls, _arrivals));

        Play(() => _told.Contains(Dialog_Record_Complete), secondsPerTap: 0.3f);
        Assert.True(_game.Errors.Count == 0, string.Join("\n", _game.Errors));
        Assert.DoesNotContain(_warnings, static warning => warning.Contains("counts as passed"));
        Assert.Equal(Enum.GetValues<ScenarioStepIdEnum>().Where(static step => step != Camera_Focus_Room_CurrentBlocker), _told.Order());
        // The enumerations name the rooms in their order.
        Assert.Equal(Enum.GetNames<CutsceneIdEnum>(), Told("Cutscene"));
        Assert.Equal(Enum.GetNames<DialogIdEnum>().Where(static id => !id.Contains("Intro")), Told("Dialog").Where(static id => !id.Contains("Intro")));
    }

    /// <summary>In windows of any shape.</summary>
    [Fact]
    public void OnASlowMachineEachLessonComesOnceAndShowsAllThatItPointsAt()
    {
        _game.Host.Pace = 0.1f;
        var (lessons, complaints) = (new List<TutorialIdEnum>(), new HashSet<string>());
        EventBus.Instance.Subscribe<TutorialEvents.TutorialStartedEvent>(lesson => lessons.Add(lesson.Args.TutorialId));
        Play(
            () =>
            {
                if (_game.Host.Element("focus area") is not null) LookAt(lessons[^1]);
                return Enum.GetValues<TutorialIdEnum>().All(id => _told.Contains(Enum.Parse<ScenarioStepIdEnum>(id.ToString())));
            },
            secondsPerTap: 0.6f);
        Assert.Equal(Enum.GetValues<TutorialIdEnum>(), lessons.Order());
        Assert.True(complaints.Count == 0, string.Join("\n", complaints));

        void LookAt(TutorialIdEnum lesson)
        {
            foreach (var size in (ReadOnlySpan<Vector2Int>)[new(400, 1200), new(1920, 1080), new(540, 960)])
            {
                _game.Host.Platform.Window.Size = size;
                _game.Host.Run(1);
                // As long as the finger needs for a tap.
                for (int frame = 0; frame < 12; frame++, _game.Host.Frame())
                    foreach (string complaint in SeenLesson.Complaints(_game.Host, lesson)) complaints.Add($"{lesson} in {size}: {complaint}");
            }
        }
    }

    [Fact]
    public void WhatTheFirstLessonAsksForIsBuiltAtOnceAndSeenBeforeTheNextLesson()
    {
        Play(() => _told.Contains(Dialog_Japan_Enter), secondsPerTap: 0.5f);
        _game.Host.Until(() => _game.Host.Element(Lesson) is not null, "no lesson");
        _game.Host.Run(1);
        int built = _game.Get<IRoomService>().SelectedRoomBuildStep;
        Listen();
        _game.Host.Run(0.5f);
        Assert.Equal((built + 1, null), (_game.Get<IRoomService>().SelectedRoomBuildStep, _game.Host.Element(Lesson)));
        _game.Host.Run(1.2f);
        Assert.Null(_game.Host.Element(Lesson));
        // The player can leave meanwhile.
        Assert.True(TryTap("close"));
        _game.Host.Run(0.5f);
        Assert.Equal((GameplayStateEnum.Ringroll, null), (Mode, _game.Host.Element(Lesson)));
    }

    /// <summary>In the introduction, and on the way from one room to the next.</summary>
    [Fact]
    public void WhoeverClosesTheWindowIsToldTheRestTheNextDay()
    {
        CloseAtEveryMomentOf(Introduction);
        Play(
            () => _game.Get<IRoomService>() is { CurrentRoomId: RoomIdEnum.indian } room && room.SelectedRoomBuildStep >= room.CurrentRoomMaxBuildStep - 1,
            secondsPerTap: 0.3f);
        CloseAtEveryMomentOf(Dialog_India_Done, CutsceneMedievalRoomStart, Dialog_Medieval_Enter);
    }

    /// <summary>Begins again and again from here, and closes the window a second later each time.</summary>
    void CloseAtEveryMomentOf(params ScenarioStepIdEnum[] steps)
    {
        _game.Host.Engine.Quit();
        var (saved, told) = (_game.Host.Platform.Data, _told.ToArray());
        for (float moment = 0.5f; ; moment++)
        {
            var folder = new MemoryFolder();
            foreach (string file in saved.List("*")) folder.Write(file, saved.Read(file));
            _told.Clear();
            _told.AddRange(told);
            Start(folder);
            Play(() => EngineTime.Now > moment, secondsPerTap: 1);
            if (steps.All(_told.Contains)) break;
            _game.Host.Engine.Quit();
            Start(folder);
            Play(() => steps.All(_told.Contains), secondsPerTap: 1);
        }
        Assert.DoesNotContain(_warnings, static warning => warning.Contains("counts as passed"));
    }

    IEnumerable<string> Told(string kind) => _told.Select(static step => step.ToString()).Where(step => step.StartsWith(kind, StringComparison.Ordinal));

    void Play(Func<bool> isOver, float secondsPerTap)
    {
        for (double end = EngineTime.Now + 1500; !isOver();)
        {
            if (EngineTime.Now > end)
                throw new TimeoutException(
                    $"The story stands still in {Mode}. Still to come: {string.Join(", ", Enum.GetValues<ScenarioStepIdEnum>().Where(IsToCome))}");
            _game.Host.Run(secondsPerTap);
            if (!Listen()) Act();
        }
    }

    /// <summary>True when something is being told.</summary>
    bool Listen()
    {
        if (TryTap("continue") || TryTap("ok") || TryTap("collect")) return true;
        // The window that asks for an opinion on the finished room.
        if (_game.Host.Element("star1") is not null) return TryTap("close");
        if (!Voices.Any(voice => _game.Host.Element(voice) is not null)) return false;
        _game.Host.TapAt(_game.Host.Element("focus area")?.RectTransform!.ScreenRect.Center ?? Screen.Size / 2);
        return true;
    }

    /// <summary>What the player does when nobody says anything.</summary>
    void Act()
    {
        if (_rolls > 0) KeepRich();
        switch (Mode)
        {
            case GameplayStateEnum.Ringroll:
                ActOnBoard();
                break;
            // More is about to be told in this room. A player who goes on at once hears it another time.
            case GameplayStateEnum.RoomBuild when IsMoreToCome:
                break;
            case GameplayStateEnum.RoomBuild when HasBoardNews:
                TryTap("close");
                break;
            // The first present hides in the first room.
            case GameplayStateEnum.RoomBuild when !IsToCome(Tutorial_Focus_Room_NextRoom) && IsToCome(Tutorial_Focus_Room_HiddenPrizeView):
                if (!TryTap("find_prize")) TryTap("previous room");
                break;
            case GameplayStateEnum.RoomBuild:
                if (!TryTap("complete") && !TryTap("next room") && !TryTap("build") && IsToCome(Dialog_Intro_Ringroll_Enter)) TryTap("close");
                break;
            case GameplayStateEnum.Merge2:
                ActOnMergeBoard();
                break;
            case GameplayStateEnum.Tower:
                TryTap("start");
                break;
            case GameplayStateEnum.LuckyBox:
                var egg = _game.Host.Scene.Objects.First(
                    static thing => thing is { IsDestroyed: false, ActiveInTree: true } && thing.Get<LuckyBoxView>()?.Collider.Enabled == true);
                _game.Host.TapWorld(egg.Transform.Position);
                break;
        }
    }

    void ActOnBoard()
    {
        if (TryTap("close") || IsMoreToCome) return;
        var rewards = _game.Get<IRewardsService>();
        if (_rolls == 0) TryTap("roll_dice");
        else if (IsToCome(Tutorial_Focus_Ringroll_StatusPanel))
            rewards.GetApplyRewardParallelChainHandler([new InventoryRewardData("x2")], 1, "test", new DefaultFlyOriginProvider(_ => default))
                .RunStep(new ApplyRewardsParams());
        else if (IsToCome(Tutorial_Info_Tower)) rewards.Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, 1)], "test"));
        else if (IsToCome(Tutorial_Focus_LuckyBox_Pick)) rewards.Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartLuckyBox, 1)], "test"));
        else if (!IsToCome(Tutorial_Focus_Ringroll_ButtonGoToMerge2) && IsToCome(Tutorial_Focus_Merge2_NextLevel)) TryTap("go_merge2");
        else if (!HasBoardNews) TryTap("go_build");
    }

    /// <summary>The second and the third room bring new buttons to the board.</summary>
    bool HasBoardNews => _game.Get<IRoomService>().CurrentRoomIndex is var room
        && (room > 1 && IsToCome(Tutorial_Focus_Ringroll_ButtonGoToMerge2) || room > 2 && IsToCome(Tutorial_Focus_Ringroll_ButtonOpenTasks));

    void ActOnMergeBoard()
    {
        var cells = M2Activity.Instance.FieldController!.CellsModels.Cast<M2CellModel>().ToArray();
        if (TryTap("close_info") || TryTap("take_order") || !M2Activity.Instance.ActivityScreenController.IsExplaining && IsMoreToCome) return;
        if (IsToCome(Tutorial_Focus_Merge2_ContentSell))
        {
            var cell = cells.First(static cell => cell.IsUnblocked);
            cell.ContentId = M2ContentEnum.Cherry9;
            // Hardly any customer wants it. One who does is served first.
            M2Activity.Instance.OrdersController.ActualizeOrders();
            _game.Host.TapWorld(cell.CellCenterWorldCoords + M2Consts.OFFSET_M2_ROOT);
        }
        else if (IsToCome(Tutorial_Focus_Merge2_NextLevel) && cells.All(static cell => cell.IsUnblocked)) return;
        else
        {
            // The board notices this at the next visit.
            foreach (var cell in cells) cell.BlockGroup = (int)M2BlockGroupEnum.Unblocked;
            TryTap("go_ringroll");
        }
    }

    void KeepRich()
    {
        var money = _game.Get<IGameCurrencyService>();
        foreach (string currency in (ReadOnlySpan<string>)[GameCurrencyConsts.GOLD, GameCurrencyConsts.KEY])
            if (money.GetBalanceValue(currency) < 10_000) money.ChangeBalance(new(currency, 1_000_000, BalanceChangeTypeEnum.Deposit, "test"));
    }

    bool IsToCome(ScenarioStepIdEnum step) => !_told.Contains(step);

    bool TryTap(string name) => _game.Host.TryTap(name);
}
