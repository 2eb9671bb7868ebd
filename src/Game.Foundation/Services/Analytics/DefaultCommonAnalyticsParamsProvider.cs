using System.Globalization;
using System.Runtime.InteropServices;
using Client.Gameplay.Ringroll.PlayerMode;
using Services.Configuration;
using Services.UserInfo;

namespace Services.Analytics;

/// <summary>The parameters that all events have in common.</summary>
public interface ICommonAnalyticsParamsProvider
{
    Dictionary<string, object?>? GetCommonParams(AnalyticsTypeEnum analyticsType);
}

public sealed class DefaultCommonAnalyticsParamsProvider(
    IABInfoProvider? abInfoProvider,
    ILazy<IPlayerInfoService> playerInfoService,
    IUserInfoService userInfoService,
    IBuildInfoProvider? buildInfo,
    IBuildConfigService? buildConfig) : ICommonAnalyticsParamsProvider
{
    public Dictionary<string, object?> GetCommonParams(AnalyticsTypeEnum analyticsType) => new()
    {
        [nameof(AnalyticParameterType.deviceId)] = userInfoService.DeviceUid,
        // Not the machine's own name: people put theirs into it.
        [nameof(AnalyticParameterType.deviceName)] = RuntimeInformation.OSDescription,
        [nameof(AnalyticParameterType.app_version)] = ClientConfigUtils.APP_VERSION,
        [nameof(AnalyticParameterType.ab_groups)] = abInfoProvider?.ActiveAbTestsInfo ?? "",
        [nameof(AnalyticParameterType.player_status)] = playerInfoService.Value?.PlayerStatus ?? "uninited",
        [nameof(AnalyticParameterType.build)] = buildInfo?.BuildNumber.ToString(CultureInfo.InvariantCulture),
        [nameof(AnalyticParameterType.is_release)] = buildConfig?.IsRelease,
    };
}
