using Core.GameTime;
using Core.Input;
using Core.Logging;
using Core.ServiceFramework;
using Engine;
using Services.WorldInteractions;

namespace Game.Tests.Services.WorldInteractions;

public sealed class WorldTapTests : IDisposable
{
    readonly TestHost _host = new();
    readonly FakeInput _input = new();
    readonly List<string> _tapped = [];

    public WorldTapTests()
    {
        var lifecycle = new SceneObject("bootstrap").Add<EngineLifecycle>();
        _ = new WorldInteractionsService(
            _input, new("WorldInteractions", new ServicesController(), new ServiceDeps([]), lifecycle),
            new LogsService(new ClientLogger("", LogslevelEnum.Error)));
    }

    [Fact]
    public void OnlyTheNearestThingIsReachedAndOnlyByAShortTapBesideTheInterface()
    {
        RayHit near = Thing("near", 1), far = Thing("far", 5), wall = new(new SceneObject("wall").Add<BoxCollider>(), new(0, 0, 0.5f), 0.5f);
        var tap = new InputData { AnyButtonUp = true, RaycastResult = [far, near, wall], RaycastResultCount = 2 };
        _input.Send(tap);
        _input.Send(tap with { IsHoverOverUIElement = true });
        _input.Send(tap with { HoldDuration = 0.2f });
        _input.Send(tap with { RaycastResultCount = 3 });
        near.SceneObject!.Get<IClickable>()!.SetInteractive(false);
        _input.Send(tap);
        Assert.Equal(["near"], _tapped);
    }

    RayHit Thing(string name, float distance)
    {
        var thing = new SceneObject(name).With(new BoxCollider(), new InteractiveCollider());
        thing.Get<IClickable>()!.ClickedEvent += () => _tapped.Add(name);
        return new(thing.Get<BoxCollider>(), new(0, 0, distance), distance);
    }

    public void Dispose() => _host.Dispose();

    sealed class FakeInput : IInputService
    {
        public event Action<InputData>? InputTick;
        public event Action<ServiceStateEnum>? StateChanged { add { } remove { } }
        public bool IsEnabled { get; set; }
        public ICameraInputDataCollector CameraInputDataCollector => null!;
        public string ServiceType => "Input";
        public ServiceStateEnum ServiceState => ServiceStateEnum.READY;
        public bool IsReady => true;
        public Task InitAsync() => Task.CompletedTask;
        public InputData GetInputData() => default;
        public void Send(InputData input) => InputTick?.Invoke(input);
    }
}
