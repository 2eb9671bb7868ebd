namespace Services.AppLinks;

/// <summary>The pages that the game may open for the player.</summary>
public sealed class AppLinksConfig
{
    public string TermsOfUseUrlThis { get; init; } = "";
    public string PrivacyPolicyUrlThis { get; init; } = "";
    public string AppUrlIosThis { get; init; } = "";
    public string AppUrlAndroidThis { get; init; } = "";
    public string PrivacyPolicyUrlGoogle { get; init; } = "";
    public string PrivacyPolicyUrlEngine { get; init; } = "";
}

public enum UrlProjectConfigKeyEnum
{
    AppLinksConfig = 0,
}
