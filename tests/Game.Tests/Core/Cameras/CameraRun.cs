using System.Numerics;
using Client.Cameras;
using Content.Cameras;
using Core.Cameras;
using Core.Coroutines;
using Core.GameTime;
using Core.Input;
using Core.Modes;
using Core.Registry;
using Engine;
using Game.Tests.Services;
using Services.Configuration;
using Services.Database.LocalResources;

namespace Game.Tests.Core.Cameras;

/// <summary>The camera as the game sets it up, moved by a mouse, at any frame rate.</summary>
sealed class CameraRun : IDisposable
{
    readonly float _frameTime;

    public CameraRun(int framesPerSecond = 60)
    {
        _frameTime = 1f / framesPerSecond;
        CameraRig.Register();
        var bootstrap = new SceneObject("bootstrap");
        var lifecycle = bootstrap.Add<EngineLifecycle>();
        Regs.Bind<IEngineLifecycle>(lifecycle);
        Regs.Bind<ICoroutineService>(bootstrap.Add<CoroutineService>());
        Regs.Bind<IEnabledService>(Enabled);
        Regs.Bind<ILocalResourcesService>(new EngineLocalResourcesService());
        Regs.Bind<IProjectConfigService>(new ProjectConfigService(null, Logs, null!, [], null));
        Regs.Bind<IInputService>(new PlayerInputService(
            lifecycle, new(), new StandaloneInputDataCollector(new()), new CameraInputDataCollector(4000), Enabled, Logs, null));
        Regs.Bind<ICameraService>(new CameraService(new CoordsByIdProvider(Logs), Regs.Need<ICoroutineService>(), Logs));
        new CameraInitializer(Regs, Logs).Bind();
        Run(0.5f);
    }

    public TestHost Host { get; } = new();
    public RegsContainer Regs { get; } = new("test");
    public RecordedLogs Logs { get; } = new();
    public Switch Enabled { get; } = new();
    public ICameraFacade Camera => Regs.Need<ICameraService>().ActiveCamera!;
    public Vector2 Pointer { get => Host.Platform.Devices.Next.Pointer; set => Host.Platform.Devices.Next.Pointer = value; }
    public Vector3 Ground => Camera.CameraInst.ScreenRay(Pointer).TryHitGround(0, out var point) ? point : default;

    public void Run(float seconds, Action? eachFrame = null)
    {
        for (double end = Host.Clock.Seconds + seconds; Host.Clock.Seconds < end - 1e-5;)
        {
            Host.Frame(_frameTime);
            eachFrame?.Invoke();
        }
    }

    public void Press(Vector2 pixel)
    {
        Pointer = pixel;
        Host.Platform.Devices.Press();
        Host.Frame(_frameTime);
    }

    /// <summary>Moves the pressed pointer evenly.</summary>
    public void Drag(Vector2 way, float seconds, Action? eachFrame = null)
    {
        var from = Pointer;
        double start = Host.Clock.Seconds;
        while (Host.Clock.Seconds < start + seconds - 1e-5)
        {
            Pointer = from + way * (float)Math.Min(1, (Host.Clock.Seconds + _frameTime - start) / seconds);
            Host.Frame(_frameTime);
            eachFrame?.Invoke();
        }
    }

    public void Release()
    {
        Host.Platform.Devices.Release();
        Host.Frame(_frameTime);
    }

    public void Dispose() => Host.Dispose();

    public sealed class Switch : IEnabledService
    {
        public event Action<bool>? EnabledChanged;

        public bool IsActive
        {
            get;
            set
            {
                field = value;
                EnabledChanged?.Invoke(value);
            }
        } = true;

        public void Register(IEnabledComponent component) { }
    }
}
