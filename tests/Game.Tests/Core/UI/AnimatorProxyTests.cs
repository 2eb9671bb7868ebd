using Core.Animations.State;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class AnimatorProxyTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _heard = [];
    readonly AnimatorProxy _proxy = new();
    float _value;

    public AnimatorProxyTests()
    {
        var animator = new Animator().State(Clip("Appear", 0.5f)).State(Clip("Shake", 1), layer: 1).Trigger("Go", () => _heard.Add("go"));
        new SceneObject("view").With(animator, _proxy);
        _proxy.AddOnStateExit("Appear", () => _heard.Add("appeared"));
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("Appear", 0.25f, 0.5f)]
    [InlineData("Shake.1.0.400", 0.1f, 0.25f)]
    [InlineData("Shake.7.0.400", 0.1f, 0)]
    [InlineData("Unknown", 0.1f, 0)]
    public void ARunTextNamesStateLayerStartAndLength(string text, float seconds, float expected)
    {
        _proxy.Play(text);
        _host.Frame();
        _host.Run(seconds);
        Assert.Equal(expected, _value, 0.05);
    }

    [Fact]
    public void OneCanWaitForAState()
    {
        WaitForAsync().Forget();
        _host.Run(0.1f);
        Assert.Empty(_heard);
        _proxy.Play("Appear");
        _host.Frames(2);
        Assert.Equal(["appears"], _heard);

        async Task WaitForAsync()
        {
            await new WaitForAnimatorCurrentStateName(_proxy.SceneObject.Get<Animator>(), "Appear");
            _heard.Add("appears");
        }
    }

    [Fact]
    public void WhatIsAskedOfAHiddenViewPlaysWhenItIsShown()
    {
        _proxy.SceneObject.SetActive(false);
        _proxy.Play("Shake.1.0.400");
        _proxy.Play("Appear");
        _host.Run(1);
        Assert.Equal(0, _value);
        _proxy.SceneObject.SetActive(true);
        _host.Run(0.6f);
        Assert.Equal(1, _value);
        Assert.Equal(["appeared"], _heard);
        _proxy.Play(new AnimationRunParams("Appear", 0));
        Assert.Equal(["appeared", "appeared"], _heard);
    }

    [Fact]
    public void OnlyTheLastDelayedTriggerIsPulled()
    {
        _proxy.SetTriggerWithDelay("Unknown", 0.1f);
        _proxy.SetTriggerWithDelay("Go", 0.3f);
        _host.Run(0.25f);
        Assert.Empty(_heard);
        _host.Run(0.2f);
        Assert.Equal(["go"], _heard);
    }

    AnimationClip Clip(string name, float length) => new AnimationClip(name, length).Value(value => _value = value, 0, 1);
}
