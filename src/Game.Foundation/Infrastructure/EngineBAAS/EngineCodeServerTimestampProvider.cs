using System.Globalization;
using Core.Times.Server;
using Services.JsonSerialization;

namespace Infrastructure.EngineBAAS;

/// <summary>Asks the cloud backend for the time.</summary>
public sealed class EngineCodeServerTimestampProvider(
    ICloudFunctions functions, IEngineCoreService engineCoreService, IJsonParserService jsonParserService, ILogsService logsService)
    : IServerTimestampProvider
{
    const int FramesBetweenLooks = 5;

    public async Task<ServerTimeInfo?> GetServerTimeInfoAsync()
    {
        while (!engineCoreService.IsReady) await MainLoop.Frames(FramesBetweenLooks);
        return await GetTimestampFromCloudAsync();
    }

    async Task<ServerTimeInfo?> GetTimestampFromCloudAsync()
    {
        try
        {
            string? response = await functions.CallEndpointAsync("GetServerDateTime", new Dictionary<string, object>());
            logsService.Info($"Response string: {response}");
            if (string.IsNullOrEmpty(response) || !jsonParserService.TryDeserialize<EngineCloudServerTimeResponse>(response, out var answer)) return null;
            if (DateTimeOffset.TryParse(answer.T, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time))
                return new(time.LocalDateTime, time.ToUnixTimeSeconds());
            logsService.Error($"Failed to parse server time from response: {response}");
        }
        catch (CloudException error)
        {
            string kind = error is CloudRateLimitException ? "Cloud code rate limited exception" : "Cloud code exception";
            logsService.Error($"{kind} {error.Message} {error.ErrorCode}");
        }
        return null;
    }
}
