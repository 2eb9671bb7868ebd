using Core.UI.Screens;
using Services.JsonSerialization;

namespace Client.Startup;

/// <summary>What the program begins with: the loading picture, and behind it the game that is being put together.</summary>
public static class StartScene
{
    public static async Task OpenAsync(Template loadingPicture)
    {
        JsonWarmUp.Begin();
        PreloaderScreenView.Show(loadingPicture);
        // Building the game takes a while: the picture is to be seen before that. It is drawn at the end of the next frame.
        await MainLoop.Frames(2);
        new SceneObject("bootstrap").Add<Bootstrapper>();
    }
}
