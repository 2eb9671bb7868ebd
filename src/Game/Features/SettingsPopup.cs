using System.Text;
using Client.Common.Clipboards;
using Core.Audio;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Texts;
using Features.Consent;
using Services.Authentication;
using Services.Profile;
using Services.PushNotifications;
using Services.Storage.Runtime;
using Services.Store;
using Services.UserInfo;

namespace Features.Settings;

public sealed record SettingsPopupId : IPopupId
{
    public string PopupId => "Settings";
}

public sealed class SettingsPopupOpenParams(PopupCallbacks? callbacks = null) : PopupOpenParams(callbacks: callbacks);

public sealed class SettingsPopupViewModel : PopupViewModel
{
    readonly ISettingsPopupView _view;
    readonly SmallPrint _smallPrint;
    readonly IBuildInfoProvider _buildInfo;
    readonly IUserInfoService? _userInfo;
    readonly IAuthService? _authService;
    readonly IClipboardService _clipboard;
    readonly ILocalizationService _localization;
    readonly IIAPService _iapService;
    readonly IAudioService _audioService;
    readonly IVibrationsService? _vibrations;
    readonly IFileIOService _files;
    readonly SavingNotice _savingNotice;

    public SettingsPopupViewModel(
        PopupContainerViewModel container, ISettingsPopupView view, IRegs regs, ILogsService logsService, IEventBus eventBus)
        : base(container, view, logsService, eventBus)
    {
        _view = view;
        _smallPrint = regs.Need<SmallPrint>();
        _buildInfo = regs.Need<IBuildInfoProvider>();
        _userInfo = regs.Resolve<IUserInfoService>();
        _authService = regs.Resolve<IAuthService>();
        _clipboard = regs.Need<IClipboardService>();
        _localization = regs.Need<ILocalizationService>();
        _iapService = regs.Need<IIAPService>();
        _audioService = regs.Need<IAudioService>();
        _vibrations = regs.Resolve<IVibrationsService>();
        _files = regs.Need<IFileIOService>();
        _savingNotice = regs.Need<SavingNotice>();
        if (_authService is { } auth) Watch(h => auth.Changed += h, h => auth.Changed -= h, OnAuthDataChanged);
    }

    bool IsSignedIn => _authService is { IsReady: true, IsAuthorized: true };
    string DeviceUid => _userInfo?.DeviceUid ?? "";

    protected override void InitImpl()
    {
        _view.PrivacyClicked += _smallPrint.ShowPrivacyPolicy;
        _view.TermsClicked += _smallPrint.ShowTerms;
        _view.CopyIdClicked += CopySupportInfo;
        _view.SaveClicked += SaveProfile;
        _view.RestoreClicked += RestorePurchases;
        _view.MusicToggleStateChanged += SetMusicOn;
        _view.SoundToggleStateChanged += SetSoundOn;
        _view.VibrationsToggleStateChanged += SetVibrationsOn;
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        OnAuthDataChanged();
        _view.SetAppVersion($"{_localization.Get("SETTINGS_VERSION")} {ClientConfigUtils.APP_VERSION}: {_buildInfo.BuildNumber}");
        _view.SetMusicToggleValue(_audioService.IsMusicOn);
        _view.SetSoundToggleValue(_audioService.IsSoundOn);
        _view.SetVibrationsToggleVisible(_vibrations is { IsAvailable: true });
    }

    void OnAuthDataChanged()
    {
        _view.SetUserInfo(DeviceUid);
        _view.SetAuthStatusInfo(GetAuthStatus());
    }

    string GetAuthStatus()
    {
        if (!IsSignedIn || _authService!.AuthMode == AuthModeEnum.None) return _localization.Get("SETTINGS_NOT_AUTHORIZED");
        return _authService.AuthMode == AuthModeEnum.EngineAnonymous
            ? _localization.Get("SETTINGS_ANONYMOUS_AUTH")
            : $"{_localization.Get(_authService.AuthMode.ToAuthLocKey())} {_authService.PlayerIdentityName}";
    }

    /// <summary>Copies what customer support needs to know to help the player.</summary>
    void CopySupportInfo()
    {
        var text = new StringBuilder();
        text.AppendLine($"DeviceUid: {DeviceUid}");
        if (IsSignedIn) text.AppendLine($"PlayerId: {_authService!.PlayerId}").AppendLine($"PlayerName: {_authService.PlayerIdentityName}");
        text.AppendLine($"AppVersion: {ClientConfigUtils.APP_VERSION} | BuildNumber: {_buildInfo.BuildNumber}");
        _clipboard.Copy(text.ToString());
    }

    void SaveProfile()
    {
        EventBusInst.Fire(new ProfileGameEvents.SaveProfileEvent(SaveProfileLocationEnum.SettingsSaveButton));
        if (_files.CanWrite) _view.SetSaved();
        else _savingNotice.Remind();
    }

    void RestorePurchases()
    {
        LogsService.Info("Restore purchases clicked");
        _iapService.RestorePurchases();
    }

    void SetMusicOn(bool isOn) => _audioService.SetMusicMutedBy(!isOn, AudioStateSetByEnum.BySettings);
    void SetSoundOn(bool isOn) => _audioService.SetSfxMutedBy(!isOn, AudioStateSetByEnum.BySettings);
    void SetVibrationsOn(bool isOn) => _vibrations?.SetVibrationsOn(isOn);
}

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

    /// <summary>Shows that the progress has been saved.</summary>
    void SetSaved();
}

public sealed class SettingsPopupView : PopupView, ISettingsPopupView
{
    IPushNotificationsService? _pushNotifications;

    public event Action? CloseClicked { add => CloseButtonClicked += value; remove => CloseButtonClicked -= value; }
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

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    public void SetAppVersion(string text) => VersionTextView.SetText(text);
    public void SetUserInfo(string text) => UserInfoTextView.SetText(text);
    public void SetAuthStatusInfo(string text) => AuthStatusTextView.SetText(text);
    public void SetMusicToggleValue(bool isOn) => MusicToggle.SetState(isOn, withEventRise: true);
    public void SetSoundToggleValue(bool isOn) => SoundToggle.SetState(isOn, withEventRise: true);
    public void SetVibrationsToggleVisible(bool isVisible) => VibrationsToggle.SetActive(isVisible);
    public void SetSaved() => SaveButton.IsInteractive = false;

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs)
    {
        PrivacyButton.Clicked += () => PrivacyClicked?.Invoke();
        TermsButton.Clicked += () => TermsClicked?.Invoke();
        RestoreButton.Clicked += () => RestoreClicked?.Invoke();
        SaveButton.Clicked += () => SaveClicked?.Invoke();
        IdCopyButton.Clicked += () =>
        {
            CopyIdClicked?.Invoke();
            IdCopyButton.IsInteractive = false;
        };
        MusicToggle.StateChanged += isOn => MusicToggleStateChanged?.Invoke(isOn);
        SoundToggle.StateChanged += isOn => SoundToggleStateChanged?.Invoke(isOn);
        VibrationsToggle.StateChanged += isOn => VibrationsToggleStateChanged?.Invoke(isOn);
        FollowPushNotifications(regs.Resolve<IPushNotificationsService>());

        return new SettingsPopupViewModel(container, this, regs, regs.Need<ILogsService>(), regs.Need<IEventBus>());
    }

    protected override void DoBeforeShow(PopupOpenParams? openParams)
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

    void FollowPushNotifications(IPushNotificationsService? pushNotifications)
    {
        _pushNotifications = pushNotifications;
        NotificationsToggle.SetActive(pushNotifications is not null);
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
