namespace Services.AppLinks;

public interface IUrlService : IService
{
    string TermsOfUseUrlThis { get; }
    string PrivacyPolicyUrlThis { get; }

    /// <summary>Where the player gets new versions of the game.</summary>
    string ThisAppUrl { get; }

    /// <summary>Opens a web page in the browser. Other addresses are refused; a text that is no address is an error.</summary>
    void OpenUrl(string url);
}
