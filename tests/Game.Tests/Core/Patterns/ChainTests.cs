using Core.Coroutines;
using Core.Logging;
using Core.Patterns.Chains;
using Engine;
using Game.Tests.Services;

namespace Game.Tests.Core.Patterns;

public sealed class ChainTests : IDisposable
{
    readonly TestHost _host = new();
    readonly ICoroutineService _coroutines;
    readonly RecordedLogs _logs = new();
    readonly List<string> _log = [];

    public ChainTests() => _coroutines = new SceneObject("bootstrap").Add<CoroutineService>();

    [Fact]
    public void StepsRunInOrderAndTheEndIsToldOnce()
    {
        Run(Say("a"), new DelayFramesChainHandler(2, _coroutines, _logs), Say("b"), new DelaySecondsChainHandler(0.5f, _coroutines, _logs), Say("c"));
        Assert.Equal(["a"], _log);
        _host.Frames(3);
        Assert.Equal(["a", "b"], _log);
        _host.Run(0.6f);
        Assert.Equal(["a", "b", "c", "end"], _log);

        _log.Clear();
        Run();
        Assert.Equal(["end"], _log);
    }

    /// <summary>The caller that started the chain hears of the error. If it doesn't listen, the chain goes on, so that it still ends.</summary>
    [Theory]
    [InlineData(true, false, "a, error TestStep")]
    [InlineData(true, true, "a, c, end")]
    [InlineData(false, false, "a, c, end")]
    public void AChainEndsInItsCallbackOnceWhateverFails(bool listensForErrors, bool isOptional, string expected)
    {
        TestStep[] steps =
        [
            new(_logs, static (_, _) => throw new InvalidOperationException()) { IsOptional = isOptional },
            new(_logs, static (step, args) => step.WaitFor(FailLater(), args)) { IsOptional = isOptional },
            new(_logs, static (step, args) =>
            {
                step.TryRunNext(args);
                step.TryRunNext(args);
                throw new InvalidOperationException("after it has passed on");
            }),
        ];
        foreach (var step in steps[..2])
        {
            _log.Clear();
            Run(listensForErrors, Say("a"), step, Say("c"));
            _host.Frames(2);
            Assert.Equal(expected, string.Join(", ", _log));
        }
        _log.Clear();
        Run(listensForErrors, Say("a"), steps[2], Say("c"));
        Assert.Equal("a, c, end", string.Join(", ", _log));
        Assert.Equal(3, _logs.At(LogslevelEnum.Exception).Count(static text => text.StartsWith("TestStep failed")));

        static async Task FailLater()
        {
            await MainLoop.NextFrame();
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void ParallelStepsStartAfterTheRestOrHoldItUntilAllAreDone()
    {
        Run(new DoParallelChainHandler<ChainParams>(_logs, _coroutines, false, Say("p")), Say("next"));
        Assert.Equal(["next", "end", "p", "end"], _log);

        _log.Clear();
        Run(new DoParallelChainHandler<ChainParams>(_logs, _coroutines, true, new DelaySecondsChainHandler(2.5f, _coroutines, _logs)), Say("next"));
        _host.Run(3.9f);
        Assert.Equal(["end"], _log);
        _host.Run(0.2f);
        Assert.Equal(["end", "next", "end"], _log);
    }

    [Fact]
    public void AStartUpChainBindsAllItsStepsFirstAndTellsWhereItStands()
    {
        var broken = new TestStep(_logs, static (step, args) => step.TryRunNext(args))
        {
            IsOptional = true,
            Bound = static () => throw new InvalidOperationException(),
        };
        var good = new TestStep(_logs, (step, args) => { _log.Add("run"); step.TryRunNext(args); }) { Bound = () => _log.Add("bound") };
        var chain = new ChainOfHandlers([good, broken], _logs);
        Assert.True(chain.RunAsync().IsCompletedSuccessfully && chain.IsDone);
        Assert.Equal(["bound", "run"], _log);

        var stuck = new ChainOfHandlers([new TestStep(_logs, static (_, _) => { })], _logs);
        stuck.Run(null);
        _host.Run(11);
        Assert.Equal(["A start-up has waited for 10 seconds: TestStep has not ended"], _logs.At(LogslevelEnum.Error));

        Assert.True(new ChainOfHandlers([new TestStep(_logs, static (_, _) => throw new InvalidOperationException())], _logs).RunAsync().IsFaulted);
    }

    ActionChainHandler Say(string text) => new(() => _log.Add(text), _logs);
    void Run(params ChainHandler[] steps) => Run(true, steps);

    void Run(bool listensForErrors, params ChainHandler[] steps)
    {
        var chain = new ChainWrapper<ChainParams>();
        foreach (var step in steps) chain.AppendLast(step);
        chain.Run(new CallbackChainParams(new(() => _log.Add("end"), listensForErrors ? fail => _log.Add($"error {fail.Reason}") : null)));
    }

    public void Dispose() => _host.Dispose();

    sealed class TestStep(ILogsService logs, Action<TestStep, ChainParams> run) : InitChainHandler(logs)
    {
        public Action? Bound { get; init; }
        public void WaitFor(Task task, ChainParams args) => PassOnAfter(task, args);
        protected override void OnBind() => Bound?.Invoke();
        protected override void LocalChainStepRun(ChainParams args) => run(this, args);
    }
}
