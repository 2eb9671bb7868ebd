using System.Collections;

namespace Engine.Tests;

public class LoopTests
{
    sealed class Worker : Component
    {
        public List<string> Heard { get; } = [];
        protected override void OnAppPaused(bool paused) => Heard.Add($"paused {paused}");
        protected override void OnAppFocusChanged(bool focused) => Heard.Add($"focused {focused}");
        protected override void OnAppQuit() => Heard.Add("quit");
    }

    [Fact]
    public void WaitingGoesOnOnTheMainThreadAtItsTime()
    {
        using var host = new TestHost();
        var pages = new List<string>();
        Story().Forget();
        Assert.Equal(["begin"], pages);
        host.Frame();
        Assert.Equal(["begin", "frame"], pages);
        host.Run(0.9f);
        Assert.Equal(2, pages.Count);
        host.Run(0.2f);
        Assert.Equal("second", pages[^1]);

        async Task Story()
        {
            pages.Add("begin");
            await MainLoop.NextFrame();
            pages.Add("frame");
            await MainLoop.Seconds(1);
            pages.Add("second");
        }
    }

    [Fact]
    public void TheErrorOfAForgottenTaskReachesTheLog()
    {
        using var host = new TestHost();
        var errors = new List<string>();
        EngineConsole.Written += (level, text) => { if (level == ConsoleLevel.Error) errors.Add(text); };
        Fail().Forget();
        host.Frames(3);
        Assert.Contains("broken pipe", Assert.Single(errors));

        static async Task Fail()
        {
            await MainLoop.NextFrame();
            throw new InvalidOperationException("broken pipe");
        }
    }

    [Fact]
    public void ARoutineTakesItsFirstStepAtOnceAndStopsWithItsObject()
    {
        using var host = new TestHost();
        var steps = new List<int>();
        var worker = new SceneObject("worker").Add<Worker>();
        var routine = worker.StartRoutine(Steps());
        Assert.Equal([0], steps);
        host.Frame();
        Assert.Equal([0, 1], steps);
        host.Run(0.6f);
        Assert.Equal([0, 1, 2, 3], steps);
        Assert.False(routine.IsRunning);

        worker.StartRoutine(Steps());
        worker.SceneObject.SetActive(false);
        host.Run(1);
        Assert.Equal([0, 1, 2, 3, 0], steps);

        IEnumerator Steps()
        {
            steps.Add(0);
            yield return null;
            steps.Add(1);
            yield return Inner();
            steps.Add(3);
        }

        IEnumerator Inner()
        {
            yield return MainLoop.Seconds(0.2f);
            yield return Wait.Seconds(0.3f);
            steps.Add(2);
        }
    }

    [Fact]
    public void WindowEventsReachTheComponentsAndClosingTellsEverybodyFirst()
    {
        using var host = new TestHost();
        var worker = new SceneObject("worker").Add<Worker>();
        host.Platform.Window.IsMinimised = true;
        host.Frame();
        host.Platform.Window.IsMinimised = false;
        host.Frame();
        // The machine has slept, and its frame clock with it.
        host.Clock.UtcNow += TimeSpan.FromHours(1);
        host.Frame();
        host.Platform.Window.IsCloseRequested = true;
        host.Frame();
        Assert.Equal(["focused False", "paused True", "focused True", "paused False", "focused False", "focused True", "paused True", "quit"], worker.Heard);
        Assert.False(host.Engine.Frame());
    }

    [Fact]
    public void PhotographsAreTakenAgainAfterTheMachineHasSlept()
    {
        using var host = new TestHost();
        var sprite = new Sprite("coin", default);
        host.Engine.Sprites.Add(new(sprite, static () => throw new InvalidOperationException("No model is needed without a window.")));
        Assert.NotNull(sprite.Texture);
        host.Frame();
        Assert.True(sprite.IsTaken);
        host.Clock.UtcNow += TimeSpan.FromHours(1);
        host.Frame();
        Assert.False(sprite.IsTaken);

        // A slow machine took as long to draw everything anew.
        Assert.NotNull(sprite.Texture);
        host.Clock.UtcNow += TimeSpan.FromSeconds(10);
        host.Frame();
        Assert.True(sprite.IsTaken);
    }

    [Theory]
    [InlineData(60, true, false, 60)]
    [InlineData(60, false, false, 30)]
    [InlineData(60, true, true, 10)]
    [InlineData(20, false, false, 20)]
    [InlineData(0, false, false, 0)]
    public void NobodyLooksCloselyAtAWindowWithoutFocus(int target, bool focused, bool minimised, int limit)
    {
        using var host = new TestHost();
        host.Engine.TargetFrameRate = target;
        (host.Platform.Window.IsFocused, host.Platform.Window.IsMinimised) = (focused, minimised);
        host.Frame();
        Assert.Equal(limit, host.Platform.Window.FrameLimit);
    }

    [Fact]
    public void AGameThatIsLeftAloneRestsUntilItIsTouchedOrItsCameraMoves()
    {
        using var host = new TestHost();
        var camera = new SceneObject("camera").With(new Camera());
        host.Run(50);
        Assert.Equal(10, host.Platform.Window.FrameLimit);
        host.MovePointer(new(100, 100));
        Assert.Equal(60, host.Platform.Window.FrameLimit);
        host.Run(50);
        camera.Transform.Position = System.Numerics.Vector3.One;
        host.Frame();
        Assert.Equal(60, host.Platform.Window.FrameLimit);
        host.Run(40);
        Assert.Equal(60, host.Platform.Window.FrameLimit);
    }

    [Fact]
    public void OnlyWhatSomebodyMaySeeIsDrawn()
    {
        using var host = new TestHost();
        Assert.Equal(10, PicturesOfTenFrames());
        host.Platform.Window.IsMinimised = true;
        Assert.Equal(0, PicturesOfTenFrames());
        host.Platform.Window.IsMinimised = false;
        Assert.Equal(10, PicturesOfTenFrames());

        int PicturesOfTenFrames()
        {
            int before = host.Platform.Renderer.Pictures;
            host.Frames(10);
            return host.Platform.Renderer.Pictures - before;
        }
    }
}
