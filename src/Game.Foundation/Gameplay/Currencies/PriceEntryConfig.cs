using Services.JsonSerialization;

namespace Gameplay.Currencies;

public enum PriceTypeEnum
{
    /// <summary>The same as <see cref="delta"/>.</summary>
    none = 0,

    /// <summary>An amount.</summary>
    delta = 1,

    /// <summary>A share of what the player has, in percent.</summary>
    percent = 2,
}

/// <summary>One line of a price.</summary>
public sealed record PriceEntryConfig
{
    public PriceEntryConfig() { }

    public PriceEntryConfig(string currency, int value, PriceTypeEnum type = PriceTypeEnum.delta)
    {
        BalanceType = currency;
        Value = value;
        Type = type.ToString();
    }

    [JsonMember("cur")] public string BalanceType { get; init; } = "";
    [JsonMember("val")] public int Value { get; init; }
    [JsonMember("type")] public string? Type { get; init; }

    /// <summary>An entry that names no type is an amount.</summary>
    public PriceTypeEnum PriceType => Enum.TryParse(Type, ignoreCase: true, out PriceTypeEnum type) ? type : PriceTypeEnum.none;

    public override string ToString() => $"{Value} ({BalanceType})";
}
