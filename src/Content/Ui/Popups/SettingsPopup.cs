using Content.Ui.Kit;
using Features.Settings;

namespace Content.Ui.Popups;

static class SettingsPopup
{
    public static SceneObject Build()
    {
        var window = new PopupWindow("SETTINGS_TITLE", Palette.Go, 900);
        SceneObject music = Toggles.Row("music", "music", "SETTINGS_MUSIC"), sound = Toggles.Row("sound", "sound", "SETTINGS_SOUNDS");
        var vibrations = Toggles.Row("vibrations", "vibration", "SETTINGS_VIBRATIONS");
        var notifications = Toggles.Row("notifications", "bell", "SETTINGS_NOTIFICATIONS");

        var save = Buttons.Once("save", "SETTINGS_SAVE", "SETTINGS_SAVED", Palette.Yes, "save");
        var copy = Buttons.Once("copy_id", "SETTINGS_COPY_ID", "SETTINGS_COPIED", Palette.Go, "copy");
        var restore = Buttons.Normal("restore", "SETTINGS_RESTORE", Palette.Gold, "restore");
        var privacy = Buttons.Normal("privacy", "SETTINGS_PRIVACY", Palette.Merge, "lock");
        var terms = Buttons.Normal("terms", "SETTINGS_TERMS", Palette.Gold, "task");
        // Only the store of macOS can restore what was bought on another device.
        restore.SetActive(OperatingSystem.IsMacOS());

        SceneObject player = Texts.Open("player", Texts.Ink()), device = Texts.Open("device", Texts.Ink(32, Palette.InkSoft));
        var version = Texts.Open("version", Texts.Ink(32, Palette.InkSoft));

        var view = new SettingsPopupView
        {
            CloseButton = window.CloseButton, PrivacyButton = privacy.Button(), TermsButton = terms.Button(), IdCopyButton = copy.Button(),
            SaveButton = save.Button(), RestoreButton = restore.Button(),
            MusicToggle = music.Toggle(), SoundToggle = sound.Toggle(), VibrationsToggle = vibrations.Toggle(), NotificationsToggle = notifications.Toggle(),
            AuthStatusTextView = player.Text(), UserInfoTextView = device.Text(), VersionTextView = version.Text(),
        };
        view.PushProcessingEntered.AddListener(() => notifications.ShowBusy(true));
        view.PushProcessingExited.AddListener(() => notifications.ShowBusy(false));
        window.BackgroundButton.Clicked += window.CloseButton.ExternalClick;
        return window.Make(
            view,
            SceneObject.Ui("toggles").With(new VerticalLayout { Spacing = new(0, 20), FitsHeight = true }).Holding(music, sound, vibrations, notifications),
            SceneObject.Ui("buttons").With(new GridLayout { Cell = new(370, 104), Spacing = new(50, 34), FitsHeight = true })
                .Sized(790, 0).Holding(save, copy, restore, privacy, terms),
            SceneObject.Ui("facts").With(new Panel { Style = Plates.Well with { Radius = 40 } }).Sized(790, 200)
                .Holding(player.At(0, 52, 740, 50), device.At(0, -2, 740, 40), version.At(0, -52, 740, 40)));
    }
}
