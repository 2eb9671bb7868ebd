using Content.Story;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Popups;
using Features.ForceUpdate;

namespace Content.Ui.Popups;

/// <summary>
/// Shown when this version of the game is too old to go on. Its one button leads to the new version, and the window can't be closed.
/// </summary>
public sealed class ForceUpdateWindow
{
    readonly PopupWindow _window = new("UPDATE_TITLE", Palette.Play, 860, 900);
    readonly SceneObject _update = Buttons.Main("update", "UPDATE_BUTTON", Palette.Yes);

    ButtonEx UpdateButton => _update.Button();

    public static SceneObject Build()
    {
        var window = new ForceUpdateWindow();
        return window.Make(new ForceUpdatePopupView { UpdateButton = window.UpdateButton });
    }

    SceneObject Make(PopupView view)
    {
        _window.CloseButton.SetActive(false);
        var picture = SceneObject.Ui("picture").With(new Image { Sprite = StoryPictures.Of("room japan", 640) }).At(0, 92, 600, 600);
        StoryPictures.Take();
        return _window.With(_update).Make(view, picture, Texts.Fixed("UPDATE_TEXT", InfoPopup.Lines()).At(0, -240, 740, 150))
            .With(new ClearsLoadingPicture(LoadingPicture.Name, LoadingPicture.Hero, LoadingPicture.Progress));
    }
}
