using Core.Times.Server;
using Services.JsonSerialization;

namespace Services.DateTimes;

public enum DateTimeProjectConfigKeyEnum
{
    DateTimeConfig = 0,
}

public sealed class DateTimeConfig(ServerTimeTypeEnum serverTimeProviderType)
{
    [JsonMember("serverTimeProviderType")] string? _serverTimeProviderType = serverTimeProviderType.ToString();

    public DateTimeConfig() : this(ServerTimeTypeEnum.ENGINE_CODE) { }

    /// <summary>Who is asked for the time.</summary>
    [JsonSkip]
    public ServerTimeTypeEnum ServerTimeProviderType =>
        Enum.TryParse(_serverTimeProviderType, out ServerTimeTypeEnum type) ? type : ServerTimeTypeEnum.ENGINE_CODE;
}

public static class DateTimeConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(DateTimeProjectConfigKeyEnum.DateTimeConfig)] = new DateTimeConfig(),
    };
}
