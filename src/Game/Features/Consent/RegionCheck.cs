namespace Features.Consent;

/// <summary>Asks a public page whether the player may be in a region where they have to agree to the terms and the privacy policy.</summary>
/// <param name="host">If it is empty, no page is asked and the answer is yes.</param>
public sealed class RegionCheck(string host, ILogsService logsService, HttpMessageHandler? transport = null)
{
    const string Field = "is_request_in_eea_or_unknown\":";

    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    /// <summary>True unless the page clearly says no.</summary>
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
