using System.Numerics;
using Core.GameTime;
using Core.Input;
using Core.Modes;
using Engine;
using Game.Tests.Services;

namespace Game.Tests.Core.Input;

public sealed class PlayerInputTests : IDisposable
{
    static readonly Vector2 Middle = new(270, 480);

    readonly TestHost _host = new();
    readonly List<InputData> _frames = [];
    readonly Switch _game = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0.1f, 0, true)]
    [InlineData(0.2f, 0, false)]
    [InlineData(0.1f, 13, true)]
    public void AShortPressIsOneClickOnTheNearestThing(float seconds, float movement, bool isClick)
    {
        var input = Start();
        var camera = new SceneObject("camera").Add<Camera>();
        input.CameraInputDataCollector.CameraGetter = () => camera;
        foreach (int distance in new[] { 30, 10, 20 }) Box($"{distance}", new(0, 0, distance));

        _host.Press(Middle);
        _host.Platform.Devices.Next.Pointer += new Vector2(movement, 0);
        _host.Run(seconds);
        _host.Release();
        _host.Frames(3);

        Assert.Equal(isClick ? 1 : 0, _frames.Count(static frame => frame.IsSimpleClick));
        var release = _frames.Single(static frame => frame.AnyButtonUp);
        Assert.Equal("10", release.HoveredObject!.SceneObject.Name);
        Assert.Equal(3, release.RaycastResultCount);
        Assert.Equal(9.5f, release.HoveredObjectIntersectionPoint.Z, 0.01f);
    }

    [Fact]
    public void APressThatBeganOnTheInterfaceIsMarkedUntilItEnds()
    {
        Start();
        var button = SceneObject.Ui("button").With(new Panel { IsPointerTarget = true });
        button.RectTransform!.Place(anchorX: 0, anchorY: 0, x: 100, y: 100, width: 100, height: 100);
        Canvas.Make("screen").Holding(button);
        _host.Frame();

        _host.Press(button.RectTransform.ScreenRect.Center);
        Assert.Equal((true, true, "button"), Last());
        _host.Platform.Devices.Next.Pointer = Middle;
        _host.Frame();
        Assert.Equal((true, false, null), Last());
        _host.Release();
        Assert.Equal((true, false, null), Last());
        _host.Frame();
        Assert.Equal((false, false, null), Last());

        // A press that ends because the window loses the focus leaves no mark behind either.
        _host.Press(button.RectTransform.ScreenRect.Center);
        _host.Platform.Window.IsFocused = false;
        _host.Frames(2);
        Assert.False(_frames[^1].IsHoverOverUIElementOnButtonDown);

        (bool, bool, string?) Last() =>
            (_frames[^1].IsHoverOverUIElementOnButtonDown, _frames[^1].IsHoverOverUIElement, _frames[^1].HoveredObjectUI?.Name);
    }

    [Theory]
    [InlineData(0.2f, 0, true)]
    [InlineData(0.2f, 5, false)]
    [InlineData(0.35f, 0, false)]
    public void TwoQuickPressesInOnePlaceAreADoubleTap(float seconds, float movement, bool isDouble)
    {
        Start();
        _host.TapAt(Middle);
        _host.Run(seconds - 2 * TestHost.FrameTime);
        _host.Platform.Devices.Next.Pointer = Middle + new Vector2(movement, 0);
        _host.Platform.Devices.Press();
        _host.Frames(2);
        Assert.Equal([isDouble, false], _frames.TakeLast(2).Select(static frame => frame.DoubleTaps![0]));
    }

    [Fact]
    public void FingersPinchAndNeverMakeThePointerJump()
    {
        Start(new MobileInputDataCollector());
        Touch(Finger(100, 0, TouchPhase.Began));
        Touch(Finger(104, 4, TouchPhase.Moved));
        Touch(Finger(108, 4, TouchPhase.Moved));
        Assert.Equal(new(4, 0), _frames[^1].PointerDeltaScreenCoords);

        Touch(Finger(108, 0, TouchPhase.Stationary), Finger(208, 0, TouchPhase.Began));
        Touch(Finger(103, -5, TouchPhase.Moved), Finger(213, 5, TouchPhase.Moved));
        Assert.Equal((10, 2), (_frames[^1].ZoomDelta, _frames[^1].DeviceInputData!.TouchesCount));
        Touch(Finger(103, 0, TouchPhase.Stationary), Finger(213, 0, TouchPhase.Ended));
        Touch(Finger(103, 0, TouchPhase.Stationary));
        Assert.All(_frames.TakeLast(4), static frame => Assert.Equal(Vector2.Zero, frame.PointerDeltaScreenCoords));

        Touch();
        Assert.Null(_frames[^1].DeviceInputData!.PointerTouchDownPositionScreen);
    }

    [Fact]
    public void ListenersHearOfEveryFrameWhileTheGameIsOn()
    {
        var input = Start();
        input.InputTick += static _ => throw new InvalidOperationException("A feature fails.");
        int heard = 0;
        input.InputTick += _ => heard++;
        _host.Frames(2);
        _game.IsActive = false;
        _host.Frames(2);
        Assert.Equal(2, heard);
        Assert.Equal(_frames[^1], input.GetInputData());
    }

    IInputService Start(IInputDataCollector? device = null)
    {
        var lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        var input = new PlayerInputService(
            lifecycle, new(), device ?? new StandaloneInputDataCollector(new()), new CameraInputDataCollector(4000), _game, new RecordedLogs(), null);
        input.InputTick += _frames.Add;
        return input;
    }

    void Touch(params Touch[] touches)
    {
        _host.Platform.Devices.Next.Touches.Clear();
        _host.Platform.Devices.Next.Touches.AddRange(touches);
        _host.Frame();
    }

    static Touch Finger(float x, float movement, TouchPhase phase) => new(new(x, 100), new(movement, 0), phase);

    static void Box(string name, Vector3 place)
    {
        var box = new SceneObject(name).With(new BoxCollider());
        box.Transform.Position = place;
    }

    sealed class Switch : IEnabledService
    {
        public event Action<bool>? EnabledChanged { add { } remove { } }
        public bool IsActive { get; set; } = true;
        public void Register(IEnabledComponent component) { }
    }
}
