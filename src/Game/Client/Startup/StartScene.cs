using Core.UI.Screens;
using Services.JsonSerialization;

namespace Client.Startup;

/// <summary>What the program begins with: the loading picture, and behind it the game that is being put together.</summary>
public static class StartScene
{
    /// <param name="prepare"><see cref="PreloaderScreenView.Prepare"/></param>
    public static async Task OpenAsync(Template loadingPicture, Func<bool>? prepare = null)
    {
        JsonWarmUp.Begin();
        PreloaderScreenView.Show(loadingPicture, prepare);
        // Building the game takes a while: the picture is to be seen before that.
        await MainLoop.NextFrame();
        new SceneObject("bootstrap").Add<Bootstrapper>();
    }
}

/// <summary>A mark without behaviour.</summary>
public sealed class AutoJumpPlatform : Component;
