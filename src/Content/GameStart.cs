using Client.Startup;
using Content.Models;
using Content.Ui;
using Core.Registry;
using Services.Storage.Runtime;

namespace Content;

/// <summary>What the program does once its window is open. Tests and benchmarks that play the whole game call it too.</summary>
public static class GameStart
{
    public static void Begin(EngineHost engine)
    {
        SpriteCatalogue.Register(engine.Sprites);
        GameContent.Register();
        StartScene.OpenAsync(LoadingPicture.Template).Forget();
    }

    /// <summary>After the last frame. False when some of what the player did could not be saved.</summary>
    public static bool End() => GlobalRegs.Regs.Resolve<IFileIOService>()?.Flush() ?? true;
}
