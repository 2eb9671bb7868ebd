namespace Features.Consent;

/// <summary>Asks a public page whether this player may live where terms and privacy have to be agreed to.</summary>
/// <param name="host">Without one nobody is asked, and the answer is yes.</param>
public sealed class RegionCheck(string host, ILogsService logsService, HttpMessageHandler? transport = null)
{
    const string Field = "is_request_in_eea_or_unknown\":";

    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    /// <summary>Only a clear no is a no.</summary>
    public async Task<bool> MayBeInsideAsync()
    {
        if (host.Length == 0) return true;
        try
        {
            using var client = new HttpClient(transport ?? new HttpClientHandler()) { Timeout = LongestWait };
            string answer = await client.GetStringAsync(new Uri($"https://{host}/getconfig/pubvendors"));
            logsService.Verbose($"GDPR response: {answer}");
            int start = answer.IndexOf(Field, StringComparison.InvariantCultureIgnoreCase);
            return start < 0 || !answer.AsSpan(start + Field.Length).TrimStart().StartsWith("false", StringComparison.Ordinal);
        }
        catch (Exception error)
        {
            logsService.Error($"Error fetching GDPR applicability: {error.Message}");
            return true;
        }
    }
}
