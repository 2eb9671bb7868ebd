using Client.Gameplay;
using Client.Startup;
using Core.Registry;
using Core.ServiceFramework;
using Core.UI.Preloader;
using Content;
using Engine;
using Services.GameControllers.GameStates.States.States;

namespace Game.Tests.Client.Startup;

public sealed class GameStartTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _errors = [];

    public GameStartTests()
    {
        SpriteList.Register();
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
    }

    [Fact]
    public void TheGameStartsAndTakesTheLoadingPictureAway()
    {
        var picture = new SceneObject("loading").With(new PreloaderScreenView { Picture = new("picture", static () => new SceneObject("picture")) });
        new SceneObject("bootstrap").Add<Bootstrapper>();
        _host.Frame();
        var context = GlobalRegs.Regs.Resolve<IGameContext>()!;
        Assert.True(context.TryGetValue("location", out var location));
        Assert.Equal("Services.GameControllers.GameStates.States.States.InitGlobalState", location.ToString());

        _host.Until(() => !picture.Exists(), "the loading picture is still there", atMost: 3);
        Assert.True(context.TryGetValue("location", out location) && location is MainGlobalState);
        Assert.True(GameplayActivity.Instance.IsInited && GameplayActivity.Instance.IsVisible);
        Assert.Empty(_errors);
    }

    /// <summary>A service that still waits after ten seconds logs what it waits for.</summary>
    [Fact]
    public void NoServiceWaitsForever()
    {
        new SceneObject("bootstrap").Add<Bootstrapper>();
        _host.Run(11);
        Assert.Empty(_errors);
        var controller = GlobalRegs.Regs.Resolve<IServicesController>()!;
        Assert.DoesNotContain(StartupHandlers.Missing, service => controller.TryGetService(service.ToString(), out _));
    }

    public void Dispose() => _host.Dispose();
}
