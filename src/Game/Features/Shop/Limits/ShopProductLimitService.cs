using Services.DateTimes;
using Services.Storage.LocalDatabase;

namespace Features.Shop.Limits;

public interface IShopProductLimitService
{
    /// <param name="id">Under which the purchases are counted.</param>
    IRuntimeLimit Create(string id, ProductLimitConfig config);
}

/// <param name="ticker">Ticks once a second for all limits.</param>
public sealed class ShopProductLimitService(IDateTimeService dateTimeService, ILocalDatabaseService localDatabase, ITickable ticker) : IShopProductLimitService
{
    public IRuntimeLimit Create(string id, ProductLimitConfig config) => config is LimitCountInIntervalConfig counted
        ? new LimitCountInIntervalModel(id, counted, localDatabase, dateTimeService, ticker)
        : throw new ArgumentOutOfRangeException(nameof(config), config, "There is no such limit.");
}
