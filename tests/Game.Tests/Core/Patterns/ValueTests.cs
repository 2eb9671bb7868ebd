using Core;
using Core.Coroutines;
using Core.GameTime;
using Core.Logging;
using Core.Patterns.Decorators;
using Core.Patterns.Processes;
using Engine;

namespace Game.Tests.Core.Patterns;

public sealed class ValueTests : IDisposable
{
    readonly TestHost _host = new();
    readonly CoroutineService _routines;
    readonly GameTimeService _clock;
    readonly List<float> _values = [];

    public ValueTests()
    {
        var root = new SceneObject("bootstrap");
        _clock = new(root.Add<EngineLifecycle>());
        _routines = root.Add<CoroutineService>();
        _host.Frame(0.25f);
    }

    [Fact]
    public void TheFarthestDecoratorChangesTheValueFirst()
    {
        var chain = new DecoratorBuilder<string>().Add(new Suffix("a")).Add(new Suffix("b")).Build();
        Assert.Equal("xba", chain.Do("x"));
        var last = new Suffix("c");
        Assert.Same(last, chain.AddLastAndReturnLast(last));
        Assert.Equal("xcba", chain.Do("x"));
    }

    [Fact]
    public void AShownValueRunsAfterTheActualOne()
    {
        int completed = 0;
        var value = new Delayed(_routines);
        value.ValueChanged += _values.Add;
        value.ActualizationCompleted += () => completed++;

        value.SetActualValue(8);
        value.Actualize(1);
        _host.Frame(0.25f);
        value.Actualize(0.5f);
        Assert.Equal([2, 4, 6], _values);
        _host.Frame(0.25f);
        _host.Frame(0.25f);
        Assert.Equal((1, 8f), (completed, value.CurrentValue));

        _values.Clear();
        value.SetActualValue(1, isImmediate: true);
        Assert.Equal(1, value.CurrentValue);
        Assert.Empty(_values);
    }

    [Fact]
    public void ACountdownTellsTheShareThatIsLeft()
    {
        int reached = 0;
        using var countdown = new CountdownFloat(_clock);
        countdown.ElapsedChangedNormalized += _values.Add;
        countdown.TimeReached += () => reached++;
        countdown.Start(0.5f);
        for (int i = 0; i < 3; i++) _host.Frame(0.25f);
        Assert.Equal([0.5f, 0, 1], _values);
        countdown.Start(0);
        _host.Frame(0.25f);
        Assert.Equal([0.5f, 0, 1, 0, 1], _values);
        Assert.Equal(2, reached);
    }

    [Fact]
    public void ProcessesFollowEachOther()
    {
        var logs = new LogsService(new ClientLogger("", LogslevelEnum.Error));
        var manager = new ProcessManager(_clock);
        manager.AttachProcess(new ProcessChain()
            .AddAndReturn(new DelayProcess(0.5f, _routines, logs))
            .AddAndReturn(new SimpleImmediateProcess(() => _values.Add(1), logs)));
        _host.Frame(0.25f);
        _host.Frame(0.25f);
        Assert.Empty(_values);
        _host.Frame(0.25f);
        _host.Frame(0.25f);
        _host.Frame(0.25f);
        Assert.Equal([1], _values);

        manager.AttachProcess(new DelayProcess(0.5f, _routines, logs));
        manager.AttachProcess(new SimpleImmediateProcess(() => manager.AbortAllProcesses(immediate: true), logs));
        _host.Frame();
        Assert.Equal(0, manager.GetProcessCount());
    }

    public void Dispose() => _host.Dispose();

    sealed class Suffix(string text) : Decorator<string>
    {
        protected override string DoLocalStuff(string value) => value + text;
    }

    sealed class Delayed(ICoroutineService routines) : DelayedValue<float>(0, routines)
    {
        protected override float UpdateDelayedValue(float startValue, float targetValue, float step) =>
            startValue + (targetValue - startValue) * MathF.Min(step, 1);
    }
}
