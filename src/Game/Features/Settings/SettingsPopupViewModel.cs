using System.Text;
using Client.Common.Clipboards;
using Core.Audio;
using Core.UI.Localization;
using Core.UI.Popups;
using Services.AppLinks;
using Services.Authentication;
using Services.Profile;
using Services.Store;
using Services.UserInfo;

namespace Features.Settings;

public sealed class SettingsPopupViewModel : PopupViewModel
{
    readonly ISettingsPopupView _view;
    readonly IUrlService _urlService;
    readonly IBuildInfoProvider _buildInfo;
    readonly IUserInfoService? _userInfo;
    readonly IAuthService? _authService;
    readonly IClipboardService _clipboard;
    readonly ILocalizationService _localization;
    readonly IIAPService _iapService;
    readonly IAudioService _audioService;
    readonly IVibrationsService? _vibrations;

    public SettingsPopupViewModel(
        PopupContainerViewModel container, ISettingsPopupView view, ILogsService logsService, IEventBus? eventBus, IUrlService urlService,
        IBuildInfoProvider buildInfo, IUserInfoService? userInfo, IAuthService? authService, IClipboardService clipboard,
        ILocalizationService localization, IIAPService iapService, IAudioService audioService, IVibrationsService? vibrations)
        : base(container, view, logsService, eventBus)
    {
        (_view, _urlService, _buildInfo, _userInfo, _authService) = (view, urlService, buildInfo, userInfo, authService);
        (_clipboard, _localization, _iapService, _audioService, _vibrations) = (clipboard, localization, iapService, audioService, vibrations);
        if (authService != null) authService.Changed += OnAuthDataChanged;
    }

    bool IsSignedIn => _authService is { IsReady: true, IsAuthorized: true };
    string DeviceUid => _userInfo?.DeviceUid ?? "";

    protected override void InitImpl()
    {
        _view.CloseClicked += Hide;
        _view.PrivacyClicked += OpenPrivacyPolicy;
        _view.TermsClicked += OpenTermsOfUse;
        _view.CopyIdClicked += CopySupportInfo;
        _view.SaveClicked += SaveProfile;
        _view.RestoreClicked += RestorePurchases;
        _view.MusicToggleStateChanged += SetMusicOn;
        _view.SoundToggleStateChanged += SetSoundOn;
        _view.VibrationsToggleStateChanged += SetVibrationsOn;
    }

    protected override void AfterUninit()
    {
        _view.CloseClicked -= Hide;
        _view.PrivacyClicked -= OpenPrivacyPolicy;
        _view.TermsClicked -= OpenTermsOfUse;
        _view.CopyIdClicked -= CopySupportInfo;
        _view.SaveClicked -= SaveProfile;
        _view.RestoreClicked -= RestorePurchases;
        _view.MusicToggleStateChanged -= SetMusicOn;
        _view.SoundToggleStateChanged -= SetSoundOn;
        _view.VibrationsToggleStateChanged -= SetVibrationsOn;
        if (_authService != null) _authService.Changed -= OnAuthDataChanged;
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

    void OpenPrivacyPolicy() => _urlService.OpenUrl(_urlService.PrivacyPolicyUrlThis);
    void OpenTermsOfUse() => _urlService.OpenUrl(_urlService.TermsOfUseUrlThis);

    /// <summary>What somebody who helps the player has to know.</summary>
    void CopySupportInfo()
    {
        var text = new StringBuilder();
        text.AppendLine($"DeviceUid: {DeviceUid}");
        if (IsSignedIn) text.AppendLine($"PlayerId: {_authService!.PlayerId}").AppendLine($"PlayerName: {_authService.PlayerIdentityName}");
        text.AppendLine($"AppVersion: {ClientConfigUtils.APP_VERSION} | BuildNumber: {_buildInfo.BuildNumber}");
        _clipboard.Copy(text.ToString());
    }

    void SaveProfile() => EventBusInst.Fire(new ProfileGameEvents.SaveProfileEvent(SaveProfileLocationEnum.SettingsSaveButton));

    void RestorePurchases()
    {
        LogsService.Info("Restore purchases clicked");
        _iapService.RestorePurchases();
    }

    void SetMusicOn(bool isOn) => _audioService.SetMusicMutedBy(!isOn, AudioStateSetByEnum.BySettings);
    void SetSoundOn(bool isOn) => _audioService.SetSfxMutedBy(!isOn, AudioStateSetByEnum.BySettings);
    void SetVibrationsOn(bool isOn) => _vibrations?.SetVibrationsOn(isOn);
}
