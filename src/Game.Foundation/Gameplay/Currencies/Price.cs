using Services.JsonSerialization;

namespace Gameplay.Currencies;

/// <summary>What something costs.</summary>
public sealed class Price(PriceEntryConfig[]? entries, int multiplier = 1)
{
    public PriceEntryConfig[] Entries { get; } = entries ?? [];
    public int Multiplier { get; } = multiplier;

    /// <summary>The amount to pay of each currency, the multiplier included, in the order of the entries.</summary>
    public OrderedDictionary<string, int> AggregatedPrices => field ??= Aggregate();

    public string? FirstCurrency => Entries.FirstOrDefault()?.BalanceType;

    /// <summary>Without the multiplier.</summary>
    public long FirstPriceValue => Entries.FirstOrDefault()?.Value ?? 0;

    public int GetSumPrice(string currency) => AggregatedPrices.GetValueOrDefault(currency);

    public override string ToString() => string.Join("  |  ", Entries.AsEnumerable());

    // An amount that overflowed, or one below zero, would pay the player.
    OrderedDictionary<string, int> Aggregate()
    {
        var sums = new OrderedDictionary<string, int>();
        foreach (var currency in Entries.GroupBy(entry => entry.BalanceType))
            sums.Add(currency.Key, (int)Int128.Clamp((Int128)currency.Sum(entry => (long)entry.Value) * Multiplier, 0, int.MaxValue));
        return sums;
    }
}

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
