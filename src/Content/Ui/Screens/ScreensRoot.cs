using Content.Ui.Kit;
using Core.UI.Screens;

namespace Content.Ui.Screens;

/// <summary>The canvas of a game mode's screen. Each mode has its own, which is switched off with the mode.</summary>
static class ScreensRoot
{
    public static void Register() => Resources.Register("UI/UIRootCanvas", static () => new Template("ui_root_canvas", Build));

    static SceneObject Build()
    {
        var canvas = Canvas.Make("ui_root_canvas");
        var container = SceneObject.Ui("container").Filling();
        var root = new UIRootComponent { Canvas = canvas.Get<Canvas>()!, ContainerTransform = container.Transform };
        root.OnEnabled.AddListener(() => container.SetActive(true));
        root.OnDisabled.AddListener(() => container.SetActive(container.GetInChildren<Sliding>() is { StandsBehind: true }));
        return canvas.With(root).Holding(container);
    }
}
