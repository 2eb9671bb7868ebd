using Core.Common;
using Core.Logging;
using Core.Startup;
using Game.Tests.Services;

namespace Game.Tests.Core.Startup;

public sealed class StepsIniterTests
{
    readonly List<string> _steps = [];
    readonly RecordedLogs _logs = new();

    [Fact]
    public void EachPassGoesThroughAllHandlersAlsoThoseThatJoinMeanwhile()
    {
        ServicesStepsIniter? initer = null;
        var late = new Handler("late", _steps, _logs);
        initer = new([new Handler("a", _steps, _logs, onStep0: () => initer!.Add(late)), new Handler("b", _steps, _logs)], _logs);
        bool isDone = false;
        initer.Init(new(() => isDone = true));
        Assert.True(isDone);
        Assert.Equal("a pre, b pre, a 0, b 0, late 0, a 1, b 1, late 1, a 2, b 2, late 2", string.Join(", ", _steps));
    }

    [Fact]
    public void AHandlerThatFailsIsNamedAndEndsTheStart()
    {
        FailArgs? failure = null;
        new ServicesStepsIniter([new Handler("a", _steps, _logs, onStep0: static () => throw new InvalidOperationException("no file"))], _logs)
            .Init(new(static () => Assert.Fail("It did not start."), fail => failure = fail));
        Assert.Equal("Handler.InstallStep0", failure?.Reason);
        Assert.Equal(["Start-up step Handler.InstallStep0 failed: no file"], _logs.At(LogslevelEnum.Exception));
        Assert.Equal(["a pre"], _steps);
    }

    sealed class Handler(string name, List<string> steps, ILogsService logs, Action? onStep0 = null) : InitHandler(logs)
    {
        protected override void DoPreInstall() => steps.Add($"{name} pre");

        protected override void DoInstallStep0()
        {
            onStep0?.Invoke();
            steps.Add($"{name} 0");
        }

        protected override void DoInstallStep1() => steps.Add($"{name} 1");
        protected override void DoInstallStep2() => steps.Add($"{name} 2");
    }
}
