using Client.Gameplay.RoomBuild.Room.Data;
using Gameplay.Currencies;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>What the steps cost, and which locks are left.</summary>
public sealed class RoomStepPrices(RoomRecords rooms, IGameCurrencyService currencyService)
{
    /// <summary>The level of the first lock's price.</summary>
    const int FirstLockLevel = 2;

    /// <summary>
    /// Whichever room is asked for, the gold for a step follows the progress in the current one. The keys for a lock follow the number of locks
    /// already open. Null for a step that is not configured.
    /// </summary>
    public RoomStepPurchaseRequestDescription? Describe(RoomIdEnum roomId, int step, string runPoint)
    {
        if (rooms.GetConfig(roomId)?.GetStepConfig(step) is not ByPurchaseRoomStepConfig config) return null;
        int level = config is UnblockRoomStepConfig ? CountOpenedLocks() + FirstLockLevel : rooms.Saved.Rooms.Values.Sum(static room => room.BuildStep);
        return new(
            config.ProductIdLayout, rooms.GetIndex(rooms.CurrentId), rooms.Current.BuildStep, rooms.CurrentConfig?.MaxBuildStep ?? 1, level, runPoint);
    }

    public RoomStepPurchaseRequestDescription? DescribeNext(string runPoint) => Describe(rooms.CurrentId, rooms.Current.BuildStep + 1, runPoint);

    public Price? GetPrice(PurchaseRequestDescription? description) =>
        description is not null && currencyService.TryGetPrice(description, out var price) ? price : null;

    public bool IsEnough(PurchaseRequestDescription? description) => description is not null && currencyService.IsEnough(description, out _);

    public void GiveBack(Price? price, string requestPoint)
    {
        if (price is null) return;
        foreach (var (currency, amount) in price.AggregatedPrices)
            currencyService.ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, requestPoint));
    }

    // ---- locks -----------------------------------------------------------------------------

    public bool IsAllBlocksUnblocked
    {
        get
        {
            foreach (var (id, room) in rooms.Saved.Rooms)
                if (rooms.GetConfig(id) is { } config && room.BuildStep < config.LastUnblockStep) return false;
            return true;
        }
    }

    public bool IsEnoughToUnblockNext => FindNextLock() is not { } price || IsEnough(price);

    public int MissingKeys => GetPrice(FindNextLock()) is { FirstCurrency: { } currency } price
        ? Math.Max(0, price.GetSumPrice(currency) - currencyService.GetBalanceValue(currency))
        : 0;

    /// <summary>The first closed lock, from the first room on.</summary>
    RoomStepPurchaseRequestDescription? FindNextLock()
    {
        for (int index = 1, last = rooms.Saved.MaxAvailableRoomIndex; index <= last; index++)
        {
            var id = rooms.GetIdByIndex(index);
            if (rooms.GetConfig(id) is not { } config) continue;
            int built = rooms.Get(id).BuildStep;
            if (Array.Find(config.Steps, step => step.StepType == RoomStepTypeEnum.UNBLOCK && step.Step > built) is { } step)
                return Describe(id, step.Step, "");
        }
        return null;
    }

    int CountOpenedLocks()
    {
        int count = 0;
        foreach (var (id, room) in rooms.Saved.Rooms)
            count += rooms.GetConfig(id)?.UnblockSteps.Count(step => step.Step <= room.BuildStep) ?? 0;
        return count;
    }
}

/// <summary>Asks to buy one step of a room. Its price follows the room's index and how much of the room is built.</summary>
public sealed class RoomStepPurchaseRequestDescription(
    string productId, int roomIndex, int roomStep, int maxRoomStep, int buildStep, string runRequestPoint)
    : ParametricPurchaseRequestDescription(runRequestPoint)
{
    public override int Index => roomIndex;
    public override float NormalizedCurrentToMax => (float)roomStep / maxRoomStep;

    public override string GetProductId() => productId;
    public override int GetProductLevel() => buildStep;
}
