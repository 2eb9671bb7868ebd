using Engine;
using Services.AppLinks;
using Services.Configuration;
using Services.JsonSerialization;

namespace Game.Tests.Services.AppLinks;

public sealed class UrlServiceTests : IDisposable
{
    readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void OnlyWebPagesAreOpened()
    {
        var logs = new RecordedLogs();
        var store = new ProjectConfigService(null, logs, new JsonParserService(logs), new(UrlConsts.DEFAULT_CONFIGS), null);
        var urls = new UrlService(null, logs, new KeyedConfigProxy<AppLinksConfig>("AppLinksConfig", store));
        urls.OpenUrl(urls.ThisAppUrl + "&from=a b");
        urls.OpenUrl("file:///etc/passwd");
        urls.OpenUrl("javascript:alert(1)");
        Assert.Throws<UriFormatException>(() => urls.OpenUrl("terms"));
        Assert.Equal(["https://example.com/apps/details?id=com.varnholtgames.quorin&from=a%20b"], ((RecordedLinks)_host.Platform.Links).Opened);
    }
}
