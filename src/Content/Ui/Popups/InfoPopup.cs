using Content.Ui.Kit;
using Core.UI.Localization;
using Core.UI.Popups;

namespace Content.Ui.Popups;

static class InfoPopup
{
    const string Title = "INFO_TITLE";
    const float Height = 520, Aside = 60, Above = 96;

    public static SceneObject Build()
    {
        var caption = Texts.Open("caption", Texts.White(86, Palette.Yes.Edge));
        var button = Buttons.Make("ok", ButtonShape.Main, Palette.Yes, caption.Filling(30, 0, 30));
        var lines = Lines();
        SceneObject message = Texts.Open("message", lines), title = Texts.Fixed(Title, PopupWindow.TitleOn(Palette.Go));
        var window = new PopupWindow(title, Palette.Go, 820, Height).With(button);
        var view = new InfoPopupView { CloseButton = button.Button(), BackgroundButton = window.BackgroundButton };
        window.CloseButton.Clicked += view.OnClosePopupButtonClicked;
        view.TitleKeyChanged.AddListener(key =>
        {
            var text = title.Get<LocalizationComponent>()!;
            text.LocalizationKey = key.Length > 0 ? key : Title;
            text.UpdateText();
        });
        view.InfoChanged.AddListener(text =>
        {
            message.Text().SetText(text);
            // Most messages are short; terms are not.
            window.Height = MathF.Max(Height, lines.PreferredSize.Y + 2 * Above + 70);
        });
        view.ButtonTextChanged.AddListener(caption.Text().SetText);
        return window.Make(view, message.Filling(Aside, Above, Aside, Above));
    }

    public static Label Lines()
    {
        var lines = Texts.Ink(56);
        lines.Wraps = true;
        return lines;
    }
}
