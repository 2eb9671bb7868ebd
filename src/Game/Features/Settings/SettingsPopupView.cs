using Client.Common.Clipboards;
using Core.Audio;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Texts;
using Services.AppLinks;
using Services.Authentication;
using Services.PushNotifications;
using Services.Store;
using Services.UserInfo;

namespace Features.Settings;

public sealed class SettingsPopupView : PopupView, ISettingsPopupView
{
    IPushNotificationsService? _pushNotifications;

    public event Action? CloseClicked;
    public event Action? PrivacyClicked;
    public event Action? TermsClicked;
    public event Action? CopyIdClicked;
    public event Action? SaveClicked;
    public event Action? RestoreClicked;
    public event Action<bool>? MusicToggleStateChanged;
    public event Action<bool>? SoundToggleStateChanged;
    public event Action<bool>? VibrationsToggleStateChanged;

    public required TextProxy AuthStatusTextView { get; init; }
    public required TextProxy VersionTextView { get; init; }
    public required TextProxy UserInfoTextView { get; init; }

    public required BaseButtonEx CloseButton { get; init; }
    public required BaseButtonEx PrivacyButton { get; init; }
    public required BaseButtonEx TermsButton { get; init; }
    public required BaseButtonEx IdCopyButton { get; init; }
    public required BaseButtonEx SaveButton { get; init; }
    public required BaseButtonEx RestoreButton { get; init; }

    public required ToggleEx MusicToggle { get; init; }
    public required ToggleEx SoundToggle { get; init; }
    public required ToggleEx VibrationsToggle { get; init; }
    public required ToggleEx NotificationsToggle { get; init; }

    // Outputs for the template.
    public EngineEvent PushProcessingEntered { get; } = new();
    public EngineEvent PushProcessingExited { get; } = new();

    public void SetAppVersion(string text) => VersionTextView.SetText(text);
    public void SetUserInfo(string text) => UserInfoTextView.SetText(text);
    public void SetAuthStatusInfo(string text) => AuthStatusTextView.SetText(text);
    public void SetMusicToggleValue(bool isOn) => MusicToggle.SetState(isOn, withEventRise: true);
    public void SetSoundToggleValue(bool isOn) => SoundToggle.SetState(isOn, withEventRise: true);
    public void SetVibrationsToggleVisible(bool isVisible) => VibrationsToggle.SetActive(isVisible);

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs)
    {
        CloseButton.Clicked += () => CloseClicked?.Invoke();
        PrivacyButton.Clicked += () => PrivacyClicked?.Invoke();
        TermsButton.Clicked += () => TermsClicked?.Invoke();
        RestoreButton.Clicked += () => RestoreClicked?.Invoke();
        IdCopyButton.Clicked += () => UseOnce(IdCopyButton, CopyIdClicked);
        SaveButton.Clicked += () => UseOnce(SaveButton, SaveClicked);
        MusicToggle.StateChanged += isOn => MusicToggleStateChanged?.Invoke(isOn);
        SoundToggle.StateChanged += isOn => SoundToggleStateChanged?.Invoke(isOn);
        VibrationsToggle.StateChanged += isOn => VibrationsToggleStateChanged?.Invoke(isOn);
        FollowPushNotifications(regs.Resolve<IPushNotificationsService>());

        return new SettingsPopupViewModel(
            container, this, regs.Resolve<ILogsService>()!, regs.Resolve<IEventBus>(), regs.Resolve<IUrlService>()!, regs.Resolve<IBuildInfoProvider>()!,
            regs.Resolve<IUserInfoService>(), regs.Resolve<IAuthService>(), regs.Resolve<IClipboardService>()!, regs.Resolve<ILocalizationService>()!,
            regs.Resolve<IIAPService>()!, regs.Resolve<IAudioService>()!, regs.Resolve<IVibrationsService>());
    }

    protected override void AfterInit(PopupContainerViewModel container) { }
    protected override void DoBeforeShow(PopupOpenParams? openParams) { }

    protected override void AfterAppearAnimationCompleted()
    {
        IdCopyButton.IsInteractive = true;
        SaveButton.IsInteractive = true;
    }

    protected override void AfterDestroy()
    {
        if (_pushNotifications is null) return;
        _pushNotifications.PermissionStatusChanged -= ShowPushPermission;
        _pushNotifications.PushServiceStateChanged -= ShowPushState;
    }

    /// <summary>One press in each showing is enough.</summary>
    static void UseOnce(BaseButtonEx button, Action? clicked)
    {
        clicked?.Invoke();
        button.IsInteractive = false;
    }

    void FollowPushNotifications(IPushNotificationsService? pushNotifications)
    {
        _pushNotifications = pushNotifications;
        NotificationsToggle.SetActive(pushNotifications != null);
        if (pushNotifications is null) return;
        NotificationsToggle.StateChanged += isOn => pushNotifications.SetNotificationEnabled(isOn, ServiceInitSourceEnum.ManuallyByUser);
        pushNotifications.PermissionStatusChanged += ShowPushPermission;
        pushNotifications.PushServiceStateChanged += ShowPushState;
        ShowPushPermission();
        ShowPushState();
    }

    void ShowPushPermission() =>
        NotificationsToggle.SetState(_pushNotifications is { IsNotificationEnabledByUser: true, IsPermissionGranted: true }, withEventRise: false);

    void ShowPushState() => (_pushNotifications!.IsProcessing ? PushProcessingEntered : PushProcessingExited).Invoke();
}
