using Services.Configuration;

namespace Services.AppLinks;

public sealed class UrlService(ServiceInitParams? serviceInitParams, ILogsService logsService, IConfigProxy<AppLinksConfig> config)
    : Service(serviceInitParams, logsService), IUrlService
{
    readonly ILogsService _logsService = logsService;

    public string TermsOfUseUrlThis => config.Config.TermsOfUseUrlThis;
    public string PrivacyPolicyUrlThis => config.Config.PrivacyPolicyUrlThis;
    public string ThisAppUrl => config.Config.AppUrlAndroidThis;

    public void OpenUrl(string url)
    {
        string address = new Uri(url).AbsoluteUri;
        if (!EngineHost.Current.Platform.Links.Open(address)) _logsService.Warning($"Not opened: {address}");
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
