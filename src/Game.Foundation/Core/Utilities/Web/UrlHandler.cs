namespace Core.Utilities.Web;

public sealed class UrlHandler(string url)
{
    public string GetUrl() => url;
}
