using Client.Gameplay;
using Client.Gameplay.Ringroll;
using Client.Gameplay.RoomBuild.Room;
using Client.Startup;
using Content;
using Content.Ui;
using Core.Cameras;
using Core.Events;
using Core.Registry;
using Core.Startup;
using Core.UI.Screens;
using Engine;
using Game.Tests.Services.Profile;

namespace Game.Tests.Client.Startup;

public sealed class GameStartTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _errors = [];

    public GameStartTests()
    {
        GameContent.Register();
        QuietStart.Prepare(_host.Platform.Data);
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
    }

    /// <summary>For a new player, who is asked something first.</summary>
    [Fact]
    public void TheGameStartsAndTakesTheLoadingPictureAway()
    {
        _host.Platform.Data.Delete("playerLocalData_QV.dat");
        GameStart.Begin(_host.Engine);
        _host.Run(1);
        _host.Tap("continue");
        _host.Until(() => _host.Scene.Find("loading_picture") is null, "the loading picture is still there", atMost: 3);
        // Every comic fires this event again.
        EventBus.Instance.Fire(new PreloaderGameEvents.PreloaderHideEvent());
        Assert.Null(_host.Scene.Find("loading_picture"));
        Assert.True(GlobalRegs.Regs.Need<IGameContext>().TryGetValue("location", out var location));
        // Analytics know the state by this name.
        Assert.Equal("Services.GameControllers.GameStates.States.States.MainGlobalState", location.ToString());
        Assert.True(GameplayActivity.Instance.IsInited && GameplayActivity.Instance.IsVisible);
        Assert.Empty(_errors);
    }

    [Fact]
    public void TheLoadingPictureStaysWhileASlowMachineStillMakesThings()
    {
        bool isDone = false;
        GameStart.Begin(_host.Engine);
        MakeThings().Forget();
        _host.Until(static () => PreloaderScreenView.Current is null, "the loading picture is still there");
        Assert.True(isDone);

        async Task MakeThings()
        {
            for (int i = 0; i < 300; i++)
            {
                await Task.Yield();
                _host.Clock.Advance(0.01f);
            }
            isDone = true;
        }
    }

    /// <summary>
    /// While the loading picture fades, no furniture arrives in the room behind it, and no shadow comes late. But the game's time has not run ahead:
    /// offers would cover the board before it is seen.
    /// </summary>
    [Theory]
    [InlineData(TestHost.FrameTime)]
    [InlineData(0.2f)]
    public void TheRoomIsCompleteWhenItIsFirstSeen(float pace)
    {
        _host.Platform.Data.Write(SavedGame.FileName, """{"components":{"Rooms":{"type":"Rooms","rooms":{"japan":{"buildStep":14}}}}}"""u8.ToArray());
        _host.Pace = pace;
        double begin = _host.Clock.Seconds - EngineTime.Now;
        GameStart.Begin(_host.Engine);
        _host.Until(static () => PreloaderScreenView.Current is null, "the loading picture is still there");
        Assert.Equal(14, GlobalRegs.Regs.Need<IRoomService>().SelectedRoomBuildStep);
        Assert.Equal(_host.Clock.Seconds - begin, EngineTime.Now, 0.01);
        int version = _host.Engine.World.StillVersion;
        _host.Run(1);
        Assert.Equal(version, _host.Engine.World.StillVersion);
    }

    /// <summary>After the first failure the game tries again. After the second it tells the player, though the loading picture is gone.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TheWayBackToTheBoardEndsOnItOrInAMessage(int failures)
    {
        StartScene.OpenAsync(LoadingPicture.Template).Forget();
        _host.Run(3);
        _host.Tap("go_build");
        _host.Run(2);
        GlobalRegs.Regs.Bind<ICameraService>(new FailingCamera(GlobalRegs.Regs.Need<ICameraService>(), failures));
        _host.Tap("close");
        _host.Run(2);
        Assert.Equal(failures, _errors.Count);
        Assert.Equal(failures > 1, _host.Element("failure") is not null);
        if (failures > 1) return;
        _host.Tap("roll_dice");
        _host.Run(0.5f);
        Assert.True(RingrollActivity.Instance.DiceRollService.IsRolling);
    }

    [Fact]
    public void TheGameStartsWithoutItsOptionalSteps()
    {
        var steps = new GameplaySetup().StartupSteps;
        GameplayActivity.Instance.Setup = new()
        {
            StartupSteps = (hub, regs, logs) => [.. steps(hub, regs, logs).Where(static step => !step.IsOptional)],
        };
        GameStart.Begin(_host.Engine);
        _host.Run(3);
        _host.Tap("roll_dice");
        _host.Run(0.5f);
        Assert.True(RingrollActivity.Instance.DiceRollService.IsRolling);
    }

    /// <summary>Without its buttons the board is no game.</summary>
    [Fact]
    public void ABoardWhoseScreenCannotBeBuiltEndsInAMessage()
    {
        _host.Engine.Catalogue.AddTemplate("broken", "RingrollUI", static () => throw new InvalidOperationException(), "ringroll_ui");
        GameStart.Begin(_host.Engine);
        _host.Until(() => _host.Element("failure") is not null, "the player is not told");
        _host.Run(5);
        Assert.NotNull(_host.Element("failure"));
    }

    /// <summary>The name of a save that can't be read: it has no spaces at which a line could break.</summary>
    [Fact]
    public void ALongFileNameStaysInsideItsMessage()
    {
        LoadingPicture.Template.Make();
        EventBus.Instance.Fire(new StartupFailedEvent(new('x', 200)));
        var message = _host.Element("message")!.Get<Label>()!;
        Assert.InRange(message.Layout.Size.X, 1, message.RectTransform!.Size.X);
    }

    [Fact]
    public void ACameraControlThatIsNoneIsLeftOut()
    {
        _host.Platform.Data.WriteConfig("IdleCamControlParams", "{\"controlType\":\"\"}");
        new SceneObject("bootstrap").Add<Bootstrapper>();
        _host.Run(1);
        Assert.True(RingrollActivity.Instance.IsActive);
        Assert.Contains(_errors, static error => error.Contains("The value of IdleCamControlParams can't be read"));
    }

    /// <summary>A service that still waits after ten seconds logs what it waits for.</summary>
    [Fact]
    public void NoServiceWaitsForever()
    {
        new SceneObject("bootstrap").Add<Bootstrapper>();
        _host.Run(11);
        Assert.Empty(_errors);
    }

    public void Dispose() => _host.Dispose();

    sealed class FailingCamera(ICameraService camera, int failures) : ICameraService
    {
        int _failuresLeft = failures;

        public ICameraFacade? ActiveCamera
        {
            get => _failuresLeft-- > 0 ? throw new InvalidOperationException("no camera") : camera.ActiveCamera;
            set => camera.ActiveCamera = value;
        }
    }
}
