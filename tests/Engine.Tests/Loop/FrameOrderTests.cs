using System.Collections;

namespace Engine.Tests;

public class FrameOrderTests
{
    readonly List<string> _heard = [];

    sealed class Witness(List<string> heard) : Component, IPointerDown
    {
        protected override void OnStart() => heard.Add("start");
        protected override void OnUpdate(float delta) => heard.Add("update");
        protected override void OnLateUpdate(float delta) => heard.Add("late update");
        public void OnPointerDown(PointerEvent pointer) => heard.Add("pointer");
    }

    sealed class Once(Action action) : Component
    {
        protected override void OnStart() => action();
    }

    [Fact]
    public void EverythingInAFrameHasItsTurn()
    {
        using var host = new TestHost();
        var animator = new Animator().State(new AnimationClip("Turn").Value(_ => _heard.Add("animator"), 0, 1).Looping(), isDefault: true);
        var button = SceneObject.Ui("button").With(new Panel { IsPointerTarget = true }, new Witness(_heard), animator);
        Canvas.Make("canvas").Holding(button);
        host.Engine.Routines.Start(Steps());
        Tweens.Value(0, 1, 10, _ => _heard.Add("tween"));
        Wait().Forget();
        host.Platform.Devices.Next.Pointer = Screen.Size / 2;
        host.Platform.Devices.Press();
        _heard.Clear();
        host.Frame();
        Assert.Equal(["awaited", "pointer", "start", "update", "routine", "animator", "tween", "late update"], _heard);

        IEnumerator Steps()
        {
            yield return null;
            _heard.Add("routine");
        }

        async Task Wait()
        {
            await MainLoop.NextFrame();
            _heard.Add("awaited");
        }
    }

    [Fact]
    public void WhatBeginsInAFrameGoesOnInTheNext()
    {
        using var host = new TestHost();
        int steps = 0, waited = 0;
        float shown = -1, moved = -1, flown = -1;
        var animator = new Animator().State(new AnimationClip("Appear").Value(v => shown = v, 0, 1));
        var icons = new UiParticles { Life = new(TestHost.FrameTime / 2) };
        icons.Arrived.AddListener(() => flown = 1);
        Canvas.Make("canvas").Holding(SceneObject.Ui("icons").With(icons));
        new SceneObject("thing").With(animator, new Once(() =>
        {
            animator.Play("Appear");
            Tweens.Value(0, 1, 1, v => moved = v).SetEase(Ease.Linear);
            icons.Play(1);
            host.Engine.Routines.Start(Steps());
            Wait().Forget();
        }));
        host.Frame();
        Assert.Equal((1, 0, 0f, 0f, -1f), (steps, waited, shown, moved, flown));
        host.Frame();
        Assert.Equal((2, 1, 1f), (steps, waited, flown));
        Assert.Equal(TestHost.FrameTime, shown, 1e-4f);
        Assert.Equal(TestHost.FrameTime, moved, 1e-4f);

        IEnumerator Steps()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }

        async Task Wait()
        {
            await MainLoop.NextFrame();
            waited++;
        }
    }

    sealed class Broken : Graphic
    {
        protected override void OnUpdate(float delta) => throw new InvalidOperationException("update");
        protected override void Paint(IUiPainter painter) => throw new InvalidOperationException("paint");
    }

    /// <summary>Others wait for the end of a state or a motion, so it has to come even after an error.</summary>
    [Fact]
    public void WhatBreaksIsLoggedAndKeepsNobodyWaiting()
    {
        using var host = new TestHost();
        var errors = new HashSet<string>();
        EngineConsole.Written += (_, text) => errors.Add(text.Split('\n')[0]);
        var animator = new Animator().State(new AnimationClip("Hide", 0.1f).Value(_ => throw new InvalidOperationException("clip"), 0, 1));
        animator.StateExited += (_, _) => throw new InvalidOperationException("listener");
        animator.StateExited += (_, state) => _heard.Add(state);
        var canvas = Canvas.Make("canvas").Holding(SceneObject.Ui("window").With(animator, new Broken()));
        animator.Play("Hide");
        Tweens.Value(0, 1, 0.1f, v => { if (v > 0) throw new InvalidOperationException("tween"); }).OnComplete(() => _heard.Add("moved"));
        for (int i = 0; i < 10; i++)
        {
            host.Frame();
            canvas.Get<Canvas>()!.Paint(new NoPainter());
        }
        Assert.Equal(["Hide", "moved"], _heard);
        Assert.Equal(5, errors.Count);
    }
}
