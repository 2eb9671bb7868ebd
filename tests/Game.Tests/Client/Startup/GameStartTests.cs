using Client.Gameplay;
using Client.Startup;
using Core.Registry;
using Content;
using Engine;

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

    [Fact]
    public void TheGameStartsAndTakesTheLoadingPictureAway()
    {
        StartScene.OpenAsync(new("loading", static () => new("loading"))).Forget();
        _host.Until(() => _host.Scene.Find("loading") == null, "the loading picture is still there", atMost: 3);
        Assert.True(GlobalRegs.Regs.Resolve<IGameContext>()!.TryGetValue("location", out var location));
        // Analytics know the state by this name.
        Assert.Equal("Services.GameControllers.GameStates.States.States.MainGlobalState", location.ToString());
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
    }

    public void Dispose() => _host.Dispose();
}
