namespace Services.AppLinks;

public static class UrlConsts
{
    /// <summary>Placeholders, until there are pages.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(UrlProjectConfigKeyEnum.AppLinksConfig)] = new AppLinksConfig
        {
            TermsOfUseUrlThis = "https://example.com/quorin/terms",
            PrivacyPolicyUrlThis = "https://example.com/quorin/privacy",
            AppUrlIosThis = "https://example.com/apps/quorin",
            AppUrlAndroidThis = "https://example.com/apps/details?id=com.varnholtgames.quorin",
            PrivacyPolicyUrlGoogle = "https://example.com/privacy/services",
            PrivacyPolicyUrlEngine = "https://example.com/privacy/engine",
        },
    };
}
