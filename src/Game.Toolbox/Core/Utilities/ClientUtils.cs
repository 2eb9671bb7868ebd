namespace Core.Utilities.Web;

/// <summary>Checks the form of URLs and tokens. Nothing here proves that a token is genuine.</summary>
public static class ClientUtils
{
    /// <summary>The address up to its last "/".</summary>
    public static string GetBasePathFromUrl(string? url)
    {
        if (string.IsNullOrEmpty(url)) throw new ArgumentException("[ClientUtils][GetBasePathFromUrl]:Empty argument!");
        return UrlIsValid(url) && url.Contains('/')
            ? url[..url.LastIndexOf('/')]
            : throw new ArgumentException("[ClientUtils][GetBasePathFromUrl]:Wrong formatted argument!");
    }

    /// <summary>Header, payload and signature are there.</summary>
    public static bool BearerTokenIsValid(string bearerToken) => bearerToken.Split('.').Length == 3;

    public static bool UrlIsValid(string url) => Uri.IsWellFormedUriString(url, UriKind.RelativeOrAbsolute);
}

public sealed class UrlHandler(string url)
{
    public string GetUrl() => url;
}
