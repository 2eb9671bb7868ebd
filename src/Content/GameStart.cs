using Client.Startup;
using Content.Models;
using Content.Ui;

namespace Content;

/// <summary>What the program does once its window is open; whoever plays the game from outside does the same.</summary>
public static class GameStart
{
    public static void Begin(EngineHost engine)
    {
        SpriteCatalogue.Register(engine.Sprites);
        GameContent.Register();
        SpritePhotography.Begin(LoadingPicture.Sprites);
        StartScene.OpenAsync(LoadingPicture.Template).Forget();
    }
}
