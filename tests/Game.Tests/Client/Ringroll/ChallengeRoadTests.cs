using Client.Gameplay;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.ScrewSort;
using Client.Gameplay.States;
using Client.Gameplay.Tower;
using Core.Common;
using Core.Patterns.StateMachines;
using Engine;
using Features.Tutorials;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Commands.Server;
using Services.Profile;

namespace Game.Tests.Client.Ringroll;

/// <summary>The way from a slot of the board into a challenge and back.</summary>
public sealed class ChallengeRoadTests : IDisposable
{
    readonly RunningGame _game = new(setup: new()
    {
        Modes =
        [
            .. new GameplaySetup().Modes.Where(static mode => mode.State is GameplayStateEnum.Ringroll or GameplayStateEnum.RoomBuild),
            new(GameplayStateEnum.Tower, static () => Tower.Instance, static (switcher, _) => new TowerState(switcher, Tower.Instance)),
        ],
    });

    static GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine!.CurrentState;

    [Fact]
    public void AChallengeHoldsTheGamesFlowUntilThePlayerIsBack()
    {
        _game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, 3)], "slot"));
        _game.Host.Run(0.5f);
        Assert.Equal((GameplayStateEnum.Tower, true, "x3"), (Mode, Tower.Instance.IsActive, Tower.Instance.RewardMultiplier?.MultiplierValueText));

        var toTheRoom = Request(GameCommandEnum.SwitchGameplayState, CommandParamEnum.CommandIdString, "SwitchToBuild");
        Assert.Empty(toTheRoom);
        Tower.Instance.RequestExit();
        _game.Host.Run(0.5f);
        Assert.Equal([CommandResult.Success], toTheRoom);
        Assert.Equal((GameplayStateEnum.RoomBuild, false), (Mode, Tower.Instance.IsActive));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void AChallengeThatAnotherModeForestalledIsPlayedOnTheWayBack()
    {
        _game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartTower, 3)], "slot"));
        Request(GameCommandEnum.SwitchGameplayState, CommandParamEnum.CommandIdString, "SwitchToBuild");
        Assert.Equal(GameplayStateEnum.RoomBuild, Mode);
        Request(GameCommandEnum.SwitchGameplayState, CommandParamEnum.CommandIdString, "SwitchToRingroll");
        Assert.Equal((GameplayStateEnum.Tower, "x3"), (Mode, Tower.Instance.RewardMultiplier?.MultiplierValueText));
        Tower.Instance.RequestExit();
        _game.Host.Run(0.5f);
        Assert.Equal(GameplayStateEnum.Ringroll, Mode);
    }

    /// <summary>Killed when the king has just landed, in the middle of the visit, and when it has paid.</summary>
    [Theory]
    [InlineData(0.1f, 0, true), InlineData(3, 0, true), InlineData(3, 2, false)]
    public void AChallengeThatHasNotPaidIsFoundAgain(float secondsAfterLanding, float secondsAfterEnd, bool isOwed)
    {
        _game.Dispose();
        var folder = new MemoryFolder();
        RollWeights.Save(folder, (SlotTypeEnum.Challenge, 1));
        folder.WriteConfig("ChallengeConfig", """{"probs":[{"probabilities":[{"probability":1,"value":"Tower"}]}]}""");
        using (var game = new RunningGame(folder))
        {
            game.Host.Run(2);
            game.Host.Tap("roll_dice");
            game.Host.Until(() => game.Get<IGameCommandsService>().ContainsCommand<StartTowerModeGameCommand>(), "the cup leads nowhere");
            game.Host.Run(secondsAfterLanding);
            if (secondsAfterEnd > 0) TowerActivity.Instance.GameplayController!.Complete();
            game.Host.Run(secondsAfterEnd);
        }
        using var next = new RunningGame(folder);
        next.Host.Run(3);
        Assert.Equal(isOwed ? GameplayStateEnum.Tower : GameplayStateEnum.Ringroll, Mode);
        Assert.Empty(next.Errors);
    }

    [Fact]
    public void AStartThatLeadsNowhereEnds()
    {
        // This game has no lucky box, and a tower that can't be built sends the player back.
        Assert.Equal([CommandResult.Success], Request(GameCommandEnum.StartLuckyBox, CommandParamEnum.MultiplierInt, 1));
        Assert.Empty(_game.Errors);
        Assert.Equal([CommandResult.Fail], Request(GameCommandEnum.StartTower, CommandParamEnum.PointString, "no multiplier"));
        Tower.Instance.CanBeEntered = false;
        Assert.Equal([CommandResult.Success], Request(GameCommandEnum.StartTower, CommandParamEnum.MultiplierInt, 1));
        Assert.Equal(GameplayStateEnum.Ringroll, Mode);
        Assert.Empty(_game.Get<IGameCommandsService>().AllCommands);
    }

    [Fact]
    public void AChallengeWithoutAGameIsNeverEntered()
    {
        _game.Dispose();
        using var game = new RunningGame();
        var answers = new List<bool>();
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartScrewSort, 1)
        {
            Callback = new(() => answers.Add(true), _ => answers.Add(false)),
        }], "slot"));
        game.Host.Run(0.5f);
        Assert.Equal([false], answers);
        Assert.Equal((GameplayStateEnum.Ringroll, false), (Mode, ScrewSortActivity.Instance.IsInitStarted));
        Assert.Empty(game.Errors);
    }

    /// <summary>Even with a configuration that leaves out nearly everything.</summary>
    [Theory]
    [InlineData(GameplayStateEnum.LuckyBox, null)]
    [InlineData(GameplayStateEnum.LuckyBox, "LuckyBoxGameplayConfig")]
    [InlineData(GameplayStateEnum.Tower, null)]
    [InlineData(GameplayStateEnum.Tower, "TowerGameplay")]
    public void ARollThatLedIntoAChallengeIsFollowedByTheNext(GameplayStateEnum challenge, string? emptyConfig)
    {
        _game.Dispose();
        var folder = new MemoryFolder();
        RollWeights.Save(folder, (SlotTypeEnum.Challenge, 1));
        folder.WriteConfig("ChallengeConfig", $$"""{"probs":[{"probabilities":[{"probability":1,"value":"{{challenge}}"}]}]}""");
        if (emptyConfig is not null) folder.WriteConfig(emptyConfig, """{"openTriesCount":3}""");
        using var game = new RunningGame(folder);
        game.Host.Run(2);
        int rolls = 0;
        var dice = game.Get<IDiceRollService>();
        dice.DiceRdollStarted += _ => rolls++;
        dice.SetRollLocked(true, null);
        dice.RequestRollDice("test", new());
        for (int visit = 1; visit <= 2; visit++)
        {
            game.Host.Until(() => Mode == challenge, "the cup leads nowhere", 12);
            Assert.Equal(visit, rolls);
            game.Host.Run(1.5f);
            for (int egg = 0; egg < 3; egg++) LuckyBoxActivity.Instance.GameplayController?.HandleClick(egg);
            game.Host.Until(() =>
            {
                if (Mode == GameplayStateEnum.Tower) TowerActivity.Instance.Click();
                return Mode == GameplayStateEnum.Ringroll;
            }, "the board does not come back", 12);
        }
        game.Host.Until(() => rolls == 3, "the rolling has stopped", 5);
    }

    [Theory]
    [InlineData(
        RewardActionTypeEnum.StartLuckyBox, nameof(RegistryKeyEnum.LuckyBoxEntersInt), GameplayStateEnum.LuckyBox,
        TutorialIdEnum.Tutorial_Focus_LuckyBox_Pick, TutorialTypeEnum.OverlayFocus)]
    [InlineData(
        RewardActionTypeEnum.StartTower, nameof(RegistryKeyEnum.TowerEntersInt), GameplayStateEnum.Tower,
        TutorialIdEnum.Tutorial_Info_Tower, TutorialTypeEnum.InfoPopup)]
    public void AVisitDoesNotEndByItselfUnderALessonOrWhileTheWindowIsMinimised(
        RewardActionTypeEnum start, string visits, GameplayStateEnum challenge, TutorialIdEnum lesson, TutorialTypeEnum type)
    {
        _game.Dispose();
        using var game = new RunningGame();
        game.Host.Run(2);
        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetInt(visits, 5);
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(start, 10)], "slot"));
        game.Host.Run(2);
        game.Get<ITutorialService>().ShowTutorial(new(lesson, type));
        game.Host.Run(60);
        Assert.Equal(challenge, Mode);
        if (!game.Host.TryTap("ok")) game.Host.TapAt(new(5, 5));
        game.Host.Run(1);
        game.Host.Platform.Window.IsMinimised = true;
        game.Host.Run(60);
        Assert.Equal(challenge, Mode);
        // Without the focus the window can still be seen, so the time runs on.
        game.Host.Platform.Window.IsMinimised = game.Host.Platform.Window.IsFocused = false;
        game.Host.Until(() => Mode == GameplayStateEnum.Ringroll, "the visit does not end", 20);
    }

    public void Dispose() => _game.Dispose();

    List<CommandResult> Request(GameCommandEnum command, CommandParamEnum key, object value)
    {
        var answers = new List<CommandResult>();
        _game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(
            command.ToString(), new(), new(answers.Add), new Dictionary<string, object?> { [key.ToString()] = value }));
        _game.Host.Run(0.5f);
        return answers;
    }

    sealed class TowerState(IStateCommandSwitcher<GameplayStateCommandEnum> switcher, IChallengeActivity tower) : ChallengeGameplayState(switcher, tower);

    sealed class Tower() : ChallengeActivity<Tower>(GameCommandEnum.StartTower)
    {
        public bool CanBeEntered { get; set; } = true;

        protected override string ScopeName => "Tower";

        public override void TryStartAutoskip() { }
        public override void CancelAutoskip() { }

        protected override Task TryInitAsync(Callback? initCallback) => Task.CompletedTask;

        protected override Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
        {
            if (!CanBeEntered) throw new InvalidOperationException("no bread");
            afterEnter();
            afterEnterAnimationCompleted();
            return Task.CompletedTask;
        }

        protected override Task OnExitAsync(Action afterExit)
        {
            afterExit();
            return Task.CompletedTask;
        }
    }
}
