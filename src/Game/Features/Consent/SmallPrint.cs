using Core.UI.Localization;
using Core.UI.Popups;
using Services.AppLinks;

namespace Features.Consent;

/// <summary>Terms and privacy: a page in the browser where the configuration names one, else the game's own words.</summary>
public sealed class SmallPrint(IUrlService urlService, IPopupsService popupsService, ILocalizationService localization)
{
    public void ShowTerms() => Show(urlService.TermsOfUseUrlThis, "SETTINGS_TERMS", "CONSENT_TERMS");
    public void ShowPrivacyPolicy() => Show(urlService.PrivacyPolicyUrlThis, "SETTINGS_PRIVACY", "CONSENT_PRIVACY");

    void Show(string page, string titleKey, string textKey)
    {
        if (WebAddress.IsAllowed(page)) urlService.OpenUrl(page);
        else
            popupsService.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams(localization.Get(textKey), localization.Get("CONSENT_READ"))
            {
                TitleKey = titleKey, IsAboveAll = true,
            });
    }
}
