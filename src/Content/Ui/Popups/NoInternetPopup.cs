using Content.Ui.Kit;
using Services.Connectivity;

namespace Content.Ui.Popups;

static class NoInternetPopup
{
    public static SceneObject Build()
    {
        var button = Buttons.Main("ok", "NO_INTERNET_BUTTON", Palette.Yes);
        var window = new PopupWindow("NO_INTERNET_TITLE", Palette.No, 820, 700).With(button);
        var view = new NoInternetPopupView { CloseButton = button.Button(), BackgroundButton = window.BackgroundButton };
        window.CloseButton.Clicked += view.OnClosePopupButtonClicked;
        return window.Make(
            view, Pictures.Of("offline").At(0, 120, 260, 260), Texts.Fixed("NO_INTERNET_TEXT", InfoPopup.Lines()).At(0, -110, 700, 200));
    }
}
