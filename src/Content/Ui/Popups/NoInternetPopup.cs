using Content.Ui.Kit;
using Services.Connectivity;

namespace Content.Ui.Popups;

static class NoInternetPopup
{
    public static SceneObject Build()
    {
        var button = Buttons.Main("ok", "NO_INTERNET_BUTTON", Palette.Yes);
        var window = new PopupWindow("NO_INTERNET_TITLE", Palette.No, 820, 560).With(button);
        var view = new NoInternetPopupView { CloseButton = button.Button(), BackgroundButton = window.BackgroundButton };
        window.CloseButton.Clicked += view.OnClosePopupButtonClicked;
        return window.Make(view, Texts.Fixed("NO_INTERNET_TEXT", InfoPopup.Lines()).Filling(60, 96, 60, 96));
    }
}
