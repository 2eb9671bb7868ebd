using System.Numerics;
using Core.Coroutines;
using Engine;

namespace Game.Tests.Core.Coroutines;

public sealed class RoutineTests : IDisposable
{
    readonly TestHost _host = new();
    readonly CoroutineService _service = new SceneObject("bootstrap").Add<CoroutineService>();
    readonly List<float> _values = [];

    public RoutineTests() => _host.Frame(0.25f);

    [Fact]
    public void AnActionWaitsForItsSecondsOrFrames()
    {
        string ran = "";
        _service.DelayAction(() => ran += "at once ", 0);
        _service.DelayFramesAction(() => ran += "at once too ", 0);
        _service.DelayAction(() => ran += "seconds ", 0.5f);
        _service.DelayFramesAction(() => ran += "frame ", 1);
        Assert.Equal("at once at once too ", ran);
        _host.Frame(0.25f);
        Assert.EndsWith("frame ", ran);
        _host.Frame(0.25f);
        Assert.EndsWith("seconds ", ran);
    }

    [Theory]
    [InlineData(EasingType.Linear, new[] { 0, 2.5f, 5, 7.5f, 10 })]
    [InlineData(EasingType.Step, new[] { 0, 0, 10f, 10, 10 })]
    [InlineData(EasingType.Quadratic, new[] { 0, 1.25f, 5, 8.75f, 10 })]
    public void AValueRunsToItsTarget(EasingType ease, float[] expected)
    {
        bool isDone = false;
        _service.StartCoroutine(GTween.FloatAnim(_values.Add, 0, 10, 1, ease, onComplete: () => isDone = true));
        var stopped = GTween.FloatAnim(static _ => { }, 0, 1, 0.5f, ease, onComplete: () => _values.Add(-1));
        _service.StartCoroutine(stopped);
        _service.StopCoroutine(stopped);
        for (int i = 0; i < 3; i++) _host.Frame(0.25f);
        Assert.False(isDone);
        _host.Frame(0.25f);
        Assert.True(isDone);
        Assert.Equal(expected, _values);
    }

    [Fact]
    public void OnlyAnAnimationInRealTimeGoesOnWhileTheGameStands()
    {
        EngineTime.Scale = 0;
        _host.Frame();
        _service.StartCoroutine(GTween.FloatAnim(_ => { }, 0, 1, 0.5f, EasingType.Linear, timeAlternatives: true, () => _values.Add(1)));
        _service.StartCoroutine(GTween.FloatAnim(_ => { }, 0, 1, 0.5f, EasingType.Linear, timeAlternatives: false, () => _values.Add(2)));
        _host.Run(2);
        Assert.Equal([1], _values);
    }

    [Fact]
    public void AMotionStartsWhereTheObjectIsAndDiesWithIt()
    {
        var thing = new SceneObject("thing");
        var motion = GTween.MoveTo(thing.Transform, new(4, 0, 0), 1, EasingType.Linear, () => _values.Add(1));
        thing.Transform.Position = new(2, 0, 0);
        _service.StartCoroutine(motion);
        _host.Frame(0.25f);
        Assert.Equal(new Vector3(2.5f, 0, 0), thing.Transform.Position);
        thing.Destroy();
        _host.Run(2);
        Assert.Empty(_values);
    }

    public void Dispose() => _host.Dispose();
}
