using Core.UI.Popups;

namespace Features.Settings;

public interface ISettingsPopupView : IPopupView
{
    event Action? CloseClicked;
    event Action? PrivacyClicked;
    event Action? TermsClicked;
    event Action? CopyIdClicked;
    event Action? SaveClicked;
    event Action? RestoreClicked;

    // The new state.
    event Action<bool>? MusicToggleStateChanged;
    event Action<bool>? SoundToggleStateChanged;
    event Action<bool>? VibrationsToggleStateChanged;

    void SetAppVersion(string text);
    void SetUserInfo(string text);
    void SetAuthStatusInfo(string text);
    void SetMusicToggleValue(bool isOn);
    void SetSoundToggleValue(bool isOn);
    void SetVibrationsToggleVisible(bool isVisible);
}
