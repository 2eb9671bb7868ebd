using Content.Ui.Kit;
using Core.UI.Popups;

namespace Content.Ui.Popups;

static class InfoPopup
{
    public static SceneObject Build()
    {
        var caption = Texts.Open("caption", Texts.White(86, Palette.Yes.Edge));
        var button = Buttons.Make("ok", ButtonShape.Main, Palette.Yes, caption.Filling(30, 0, 30));
        var message = Texts.Open("message", Lines());
        var window = new PopupWindow("INFO_TITLE", Palette.Go, 820, 520).With(button);
        var view = new InfoPopupView { CloseButton = button.Button(), BackgroundButton = window.BackgroundButton };
        window.CloseButton.Clicked += view.OnClosePopupButtonClicked;
        view.InfoChanged.AddListener(message.Text().SetText);
        view.ButtonTextChanged.AddListener(caption.Text().SetText);
        return window.Make(view, message.Filling(60, 96, 60, 96));
    }

    /// <summary>One to four of them, in the middle of a small window.</summary>
    public static Label Lines()
    {
        var lines = Texts.Ink(56);
        lines.Wraps = true;
        return lines;
    }
}
