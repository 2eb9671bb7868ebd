using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Popups;

namespace Content.Story.Tutorials;

/// <summary>The window that explains a game with moving pictures. A slide in its <see cref="Content"/> brings them, the words and the title.</summary>
public sealed class TutorialWindow
{
    const float SlideWidth = 800, SlideHeight = 900, WindowHeight = 1130, Ribbon = WindowHeight / 2 - 10;

    readonly PopupWindow _window;
    readonly SceneObject _close = Buttons.Main("ok", "TUTORIAL_INFO_CLOSE", Palette.Yes);

    // The slides are held by the ribbon, which is drawn over everything else, because they bring the title for it.
    public TutorialWindow() =>
        _window = new(SceneObject.Ui("on ribbon").Holding(Content.At(0, -Ribbon, SlideWidth, SlideHeight)), Palette.Go, 900, WindowHeight);

    public ButtonEx CloseButton => _close.Button();
    public SceneObject Content { get; } = SceneObject.Ui("content");

    public SceneObject Make(PopupView view)
    {
        _window.CloseButton.SetActive(false);
        return _window.With(_close).Make(view);
    }

    internal static SceneObject Title(string key) => Texts.Fixed(key, PopupWindow.TitleOn(Palette.Go)).At(0, Ribbon, 640, 120);

    /// <summary>Below the picture that they explain.</summary>
    internal static SceneObject Words(string key, float y, float height)
    {
        var words = Texts.Ink(50);
        words.Wraps = true;
        return Texts.Fixed(key, words).At(0, y, 780, height);
    }
}
