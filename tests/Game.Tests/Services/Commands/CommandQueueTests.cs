using Core.Common;
using Core.GameTime;
using Core.Logging;
using Engine;
using Services.Commands;

namespace Game.Tests.Services.Commands;

public sealed class CommandQueueTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly GameCommandsService _commands;
    readonly List<string> _happened = [];

    public CommandQueueTests()
    {
        _commands = new(new SceneObject("lifecycle").Add<EngineLifecycle>(), _logs, null) { IsOn = true };
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("A:0 B:5 C:5 D:3", "A D C B")]
    [InlineData("X:5 Y:5 Z:5", "X Y Z")]
    [InlineData("Late:1000 Flow:-8000 Now:0", "Flow Now Late")]
    public void LanesRunTheLowestOrderFirst(string added, string expected)
    {
        var queue = new OrderedQueueB<string>();
        foreach (string[] item in added.Split(' ').Select(item => item.Split(':'))) queue.Add(item[0], int.Parse(item[1]));
        Assert.Equal(expected, string.Join(' ', queue.FullList));
    }

    [Fact]
    public void ACommandTakesFourFramesAndTheNextOneFollows()
    {
        Execute("First", Succeed);
        Execute("Second", Succeed);
        Queue("First");
        Queue("Second");
        string[][] frames = [[], ["First runs"], ["First: Success"], [], [], ["Second runs"], ["Second: Success"]];
        foreach (string[] expected in frames)
        {
            _happened.Clear();
            _host.Frame();
            Assert.Equal(expected, _happened);
        }
    }

    [Fact]
    public void ALongFrameIsOneStepAndCatchingUpMakesThoseThatShortOnesWouldHaveMade()
    {
        Execute("First", Succeed);
        Execute("Second", Succeed);
        Queue("First");
        Queue("Second");
        _host.Frame(1 / 8f);
        Assert.Empty(_happened);
        _commands.CatchUp(1 / 8f);
        Assert.Equal(["First runs", "First: Success", "Second runs", "Second: Success"], _happened);
    }

    [Fact]
    public void WhatNobodyAskedForWaitsForAPauseButHoldsNothingUp()
    {
        _commands.WaitWhile(static () => true);
        Execute("Lesson", Succeed);
        Execute("Leave", Succeed);
        _commands.TryQueueCommand(new GenericGameCommand("Lesson", _commands, _logs, new(), new(Order: CommandOrderEnum.MinusOne, IsUnasked: true)));
        _host.Frames(20);
        Assert.Empty(_happened);
        Queue("Leave");
        _host.Frames(20);
        Assert.Equal(["Lesson runs", "Leave runs", "Leave: Success"], _happened);
    }

    [Fact]
    public void WhatCanComeLaterHoldsNothingUpAndLetsPassWhatThePlayerAsksFor()
    {
        foreach (string name in (ReadOnlySpan<string>)["Lesson", "Story", "Leave"]) Execute(name, Succeed);
        bool isSeen = false;
        Offer("Lesson", new(CommandOrderGroupEnum.MinusThree, IsUnasked: true, CanComeNow: () => isSeen));
        Offer("Story", new(CommandOrderGroupEnum.MinusTwo, IsUnasked: true));
        _host.Frames(20);
        Assert.Equal(["Story runs"], _happened);
        isSeen = true;
        Queue("Leave");
        _commands.LetLook(1);
        _commands.LetLook(0.1f);
        _host.Frames(20);
        Assert.Equal(["Story runs", "Leave runs", "Leave: Success"], _happened);
        _host.Run(1);
        Assert.Equal("Lesson runs", _happened[^1]);

        Offer("Lesson", new(CommandOrderGroupEnum.MinusThree, IsUnasked: true, CanComeNow: () => isSeen));
        Offer("Story", new(CommandOrderGroupEnum.MinusTwo, IsUnasked: true));
        _host.Frames(20);
        Assert.Equal(["Story runs", "Lesson runs"], _happened[^2..]);

        void Offer(string name, CommandRunParams runParams) => _commands.TryQueueCommand(new GenericGameCommand(name, _commands, _logs, null, runParams));
    }

    [Fact]
    public void WhatWaitsForItsPlaceComesAtOnceWhenThePlayerAsksForItHimself()
    {
        Execute("Offer", Succeed);
        _commands.WaitWhile(static () => true);
        _commands.TryQueueCommand(new GenericGameCommand("Offer", _commands, _logs, null, new(IsUnasked: true, CanComeNow: static () => false)));
        _host.Frames(20);
        Assert.Empty(_happened);
        Assert.False(Queue("Offer", CommandAddRuleEnum.SkipIfExists));
        _host.Frames(20);
        Assert.Equal(["Offer runs"], _happened);
    }

    [Fact]
    public void WhateverGoesWrongTheRequesterHearsOnceAndTheLaneGoesOn()
    {
        Execute("Throws", _ => throw new InvalidOperationException("broken"));
        Execute("AnswersTwice", args => { Succeed(args); args.Callback.Done(CommandResult.Fail); });
        Execute("AnswersAndThrows", args => { Succeed(args); throw new InvalidOperationException("broken"); });
        Execute("Fine", Succeed);
        Queue("NobodyKnowsIt");
        Queue("Throws");
        Queue("AnswersTwice");
        Queue("AnswersAndThrows");
        _commands.TryQueueCommand(new GenericGameCommand(
            "Fine", _commands, _logs, new(_ => throw new InvalidOperationException("The requester is broken.")), new()));
        _commands.TryQueueCommand(new BrokenCommand(_commands, _logs, Report("BrokenCommand")));
        Queue("Fine");
        _host.Frames(60);
        Assert.Equal(
            ["NobodyKnowsIt: Fail", "Throws: Fail", "AnswersTwice: Success", "AnswersAndThrows: Success", "BrokenCommand: Fail", "Fine: Success"],
            _happened.Where(line => line.Contains(':')));
        Assert.Empty(_commands.AllCommands);
        Assert.Contains("Executor for command NobodyKnowsIt not found", _logs.At(LogslevelEnum.Error));
    }

    [Fact]
    public void AddRulesLookAtWaitingAndRunningCommands()
    {
        Execute("Roll", Succeed);
        Assert.True(Queue("Roll", CommandAddRuleEnum.OnlyIfThereIsNoCommandAtAll));
        Assert.False(Queue("Other", CommandAddRuleEnum.OnlyIfThereIsNoCommandAtAll));
        _host.Frames(3);
        Assert.False(Queue("Roll", CommandAddRuleEnum.SkipIfExists, lane: 1));
        _host.Frame();
        Assert.True(Queue("Roll", CommandAddRuleEnum.SkipIfExists, lane: 1));
        _happened.Clear();
        Assert.True(Queue("Roll", CommandAddRuleEnum.RemoveOtherDuplicates));
        Assert.Equal(["Roll: Fail"], _happened);
        Assert.Single(_commands.AllCommands);
    }

    [Fact]
    public void AnEqualCommandAddedInFrontOfTheRunningOneIsNotLost()
    {
        Execute("Roll", Succeed);
        Queue("Roll");
        _host.Frames(2);
        Queue("Roll", order: CommandOrderEnum.MinusOne);
        _host.Frames(10);
        Assert.Equal(["Roll runs", "Roll: Success", "Roll runs", "Roll: Success"], _happened);
    }

    [Fact]
    public void CancellingFailsWhatWaitsAndLetsTheRunningOneEnd()
    {
        CommandExecutionParams? running = null;
        Execute("Roll", args => running = args);
        Queue("Roll");
        _host.Frames(2);
        Queue("Roll");
        _commands.CancelCommand("Roll");
        Assert.Equal(["Roll runs", "Roll: Fail"], _happened);
        Assert.True(Queue("Roll", CommandAddRuleEnum.SkipIfExists));
        running!.Callback.Done(CommandResult.Success);
        _host.Frame();
        Assert.Equal("Roll: Success", _happened[^1]);

        _host.Frames(3);
        Assert.Equal("Roll runs", _happened[^1]);
        _happened.Clear();
        _commands.CancelAllCommands();
        running.Callback.Done(CommandResult.Success);
        _host.Frames(5);
        Assert.Equal(["Roll: Fail"], _happened);
    }

    [Fact]
    public void LanesRunSideBySideAndWaitWhileTheQueueIsOff()
    {
        _commands.IsOn = false;
        Execute("Holds", _ => { });
        Execute("AddsALane", args => { Queue("Free", lane: 5); Succeed(args); });
        Execute("Free", Succeed);
        Queue("Holds");
        Queue("AddsALane", lane: 2);
        _host.Frames(10);
        Assert.Empty(_happened);
        _commands.IsOn = true;
        _host.Frames(10);
        Assert.Equal(["Holds runs", "AddsALane runs", "AddsALane: Success", "Free runs", "Free: Success"], _happened);
    }

    [Fact]
    public void WhatComesByItselfWaitsForTheHandAndLetsRequestsPass()
    {
        Execute("Window", Succeed);
        Execute("Roll", Succeed);
        bool isShowing = true;
        _commands.WaitWhile(() => isShowing);
        _commands.TryQueueCommand(new GenericGameCommand("Window", _commands, _logs, null, new(IsUnasked: true)));
        _host.Press(new(50, 50));
        isShowing = false;
        _host.Frames(10);
        Assert.Empty(_happened);
        Queue("Roll");
        _host.Release();
        // The press takes effect in this frame.
        Assert.True(_commands.IsPlayerBusy);
        _host.Frames(10);
        Assert.Equal(["Roll runs", "Roll: Success", "Window runs"], _happened);
    }

    void Execute(string name, Action<CommandExecutionParams> action) => _commands.RegisterExecutor(name, new Executor(args =>
    {
        _happened.Add($"{name} runs");
        action(args);
    }));

    bool Queue(
        string name, CommandAddRuleEnum rule = CommandAddRuleEnum.AllowDuplicates, CommandOrderEnum order = CommandOrderEnum.Default, int lane = 0) =>
        _commands.TryQueueCommand(new GenericGameCommand(name, _commands, _logs, Report(name), new(CommandOrderGroupEnum.Default, order, rule, lane)));

    SingleCallback<CommandResult> Report(string name) => new(result => _happened.Add($"{name}: {result}"));

    static void Succeed(CommandExecutionParams args) => args.Callback.Done(CommandResult.Success);

    sealed class Executor(Action<CommandExecutionParams> action) : IGameCommandExecutor
    {
        public void ExecuteCommand(CommandExecutionParams args) => action(args);
    }

    sealed class BrokenCommand(IGameCommandsService commands, ILogsService logs, SingleCallback<CommandResult> callback)
        : GameCommand(commands, logs, callback, new())
    {
        protected override void AfterStart() { }
        protected override void AfterExit() => throw new InvalidOperationException("broken");
        protected override void OnUpdate(float deltaTime) => throw new InvalidOperationException("broken");
        protected override bool GetEquals(GameCommand other) => false;
    }
}
