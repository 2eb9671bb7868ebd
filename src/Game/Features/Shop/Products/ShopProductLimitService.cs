using System.Globalization;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;

namespace Features.Shop.Limits;

public interface IShopProductLimitService
{
    /// <param name="id">The id under which the purchases are counted.</param>
    IRuntimeLimit Create(string id, ProductLimitConfig config);
}

/// <param name="ticker">Ticks once a second for all limits.</param>
public sealed class ShopProductLimitService(IDateTimeService dateTimeService, ILocalDatabaseService localDatabase, ITickable ticker) : IShopProductLimitService
{
    public IRuntimeLimit Create(string id, ProductLimitConfig config) => config is LimitCountInIntervalConfig counted
        ? new LimitCountInIntervalModel(id, counted, localDatabase, dateTimeService, ticker)
        : throw new ArgumentOutOfRangeException(nameof(config), config, "There is no such limit.");
}

public enum ProductLimitTypeEnum { Daily = 0 }

/// <summary>How often a product can be bought.</summary>
public abstract record ProductLimitConfig(ProductLimitTypeEnum LimitType);

public sealed record LimitConfig(ProductLimitTypeEnum LimitType);

/// <summary>Allows a fixed number of purchases. More are possible when the next interval of the day begins.</summary>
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

public interface IRuntimeLimit
{
    /// <summary>"2/5", or the time left until the product can be bought again.</summary>
    string Info { get; }

    bool IsLimitReached { get; }

    /// <summary>Also raised every second while the limit is reached.</summary>
    event Action? Changed;

    /// <summary>One more was bought.</summary>
    void Increment();
}

/// <summary>Counts purchases on this device. When the limit is reached, the count starts anew with the next interval that begins while the game runs.</summary>
public sealed class LimitCountInIntervalModel : IRuntimeLimit
{
    readonly string _key;
    readonly LimitCountInIntervalConfig _config;
    readonly ILocalDatabaseService _localDatabase;
    readonly IDateTimeService _dateTimeService;
    long _endsAt;

    public LimitCountInIntervalModel(
        string id, LimitCountInIntervalConfig config, ILocalDatabaseService localDatabase, IDateTimeService dateTimeService, ITickable ticker)
    {
        (_key, _config, _localDatabase, _dateTimeService) = ($"limit_{id}", config, localDatabase, dateTimeService);
        _endsAt = GetNextBorder();
        ticker.IntervalTick += OnIntervalTick;
    }

    public event Action? Changed;

    public int CurrentValue => _localDatabase.GetInt(_key, 0);
    public bool IsLimitReached => CurrentValue >= _config.DailyCount;

    int Interval => Math.Max(_config.Seconds, 1);

    public string Info
    {
        get
        {
            if (!IsLimitReached) return $"{CurrentValue}/{_config.DailyCount}";
            var left = TimeSpan.FromSeconds(Math.Max(_endsAt - _dateTimeService.NowTimestamp, 0));
            string hours = left.TotalHours >= 1 ? $"{(int)left.TotalHours}:" : "";
            return hours + left.ToString(@"mm\:ss", CultureInfo.InvariantCulture);
        }
    }

    public void Increment()
    {
        _localDatabase.SetInt(_key, CurrentValue + 1);
        _endsAt = GetNextBorder();
        Changed?.Invoke();
        _localDatabase.Save();
    }

    void OnIntervalTick(float seconds)
    {
        if (!IsLimitReached) return;
        long left = _endsAt - _dateTimeService.NowTimestamp;
        if (left <= 0) _localDatabase.SetInt(_key, 0);
        // More than an interval is left when the clock was set back.
        if (left <= 0 || left > Interval) _endsAt = GetNextBorder();
        Changed?.Invoke();
    }

    /// <summary>Intervals are counted from the beginning of the day.</summary>
    long GetNextBorder()
    {
        long now = _dateTimeService.NowTimestamp;
        return now + Interval - (now - _dateTimeService.NowDayStartTimestamp) % Interval;
    }
}
