using Services.JsonSerialization;

namespace Features.Shop.Limits;

public enum ProductLimitTypeEnum { Daily = 0 }

/// <summary>How often a product can be bought.</summary>
public abstract record ProductLimitConfig(ProductLimitTypeEnum LimitType);

/// <summary>So many purchases; the next ones when an interval of the day begins.</summary>
public sealed record LimitCountInIntervalConfig(int DailyCount, int Seconds) : ProductLimitConfig(ProductLimitTypeEnum.Daily)
{
    public LimitCountInIntervalConfig() : this(0, 0) { }
}

/// <summary>Reads a limit into the class of its "limitType".</summary>
public sealed class ProductLimitConfigBodyConverter : JsonCreationConverter<ProductLimitConfig>
{
    protected override ProductLimitConfig? Create(Type objectType, JsonRecord record)
    {
        if (!record.Has("limitType")) return null;
        return record.Number("limitType") == (int)ProductLimitTypeEnum.Daily || record.Text("limitType") == nameof(ProductLimitTypeEnum.Daily)
            ? new LimitCountInIntervalConfig()
            : throw new ArgumentOutOfRangeException(nameof(record), record.Text("limitType"), "There is no limit of this type.");
    }
}
