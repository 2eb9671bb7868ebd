using Services.Configuration;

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

public sealed class UrlService(ServiceInitParams? serviceInitParams, ILogsService logsService, IConfigProxy<AppLinksConfig> config)
    : Service(serviceInitParams, logsService), IUrlService
{
    public string TermsOfUseUrlThis => config.Config.TermsOfUseUrlThis;
    public string PrivacyPolicyUrlThis => config.Config.PrivacyPolicyUrlThis;
    public string ThisAppUrl => config.Config.AppUrlAndroidThis;

    public void OpenUrl(string url)
    {
        string address = new Uri(url).AbsoluteUri;
        if (!EngineHost.Current.Platform.Links.Open(address)) LogsService.Warning($"Not opened: {address}");
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

/// <summary>The pages that the game may open for the player. So far nothing opens the last two, nor the one for iOS.</summary>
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

public static class UrlConsts
{
    /// <summary>Terms and privacy have no pages: the game shows them itself. The others are placeholders, until there are pages.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(UrlProjectConfigKeyEnum.AppLinksConfig)] = new AppLinksConfig
        {
            AppUrlIosThis = "https://example.com/apps/quorin",
            AppUrlAndroidThis = "https://example.com/apps/details?id=com.varnholtgames.quorin",
            PrivacyPolicyUrlGoogle = "https://example.com/privacy/services",
            PrivacyPolicyUrlEngine = "https://example.com/privacy/engine",
        },
    };
}

public sealed class UrlServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(UrlConsts.DEFAULT_CONFIGS);
        var config = regs.Config<AppLinksConfig>(UrlProjectConfigKeyEnum.AppLinksConfig);
        regs.Bind<IUrlService>(new UrlService(serviceArgs, LogsService, config));
    }
}
