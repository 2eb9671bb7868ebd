using Core.UI.Popups;
using Core.UI.Screens;

namespace Content.Ui.Popups;

/// <summary>The canvas that all popups lie on.</summary>
public static class PopupsRoot
{
    public static void Register() => Resources.Register("Popups/PopupsSettings", static () =>
    {
        // Phones and tablets could have different canvases, but here one suits all.
        var root = new Template("popups_root", Build);
        return new PopupsSettings(new(root, root));
    });

    static SceneObject Build()
    {
        var canvas = Canvas.Make("popups_root");
        return canvas.With(new UIRootComponent { Canvas = canvas.Get<Canvas>()!, ContainerTransform = canvas.Transform });
    }
}
