using Services.JsonSerialization;
using Services.Profile;

namespace Features.Offers;

[JsonByName]
public enum OfferStateEnum
{
    None = 0,
    Running = 100,

    /// <summary>Paid for; the player has not got the goods yet.</summary>
    RewardReadyToReceive = 300,

    Completed = 400,
}

[JsonByName]
public enum OfferResultEnum { Purchased = 0, Missed = 1 }

/// <summary>The offers that were made to the player, and what became of them.</summary>
public sealed class OffersProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Offers)
{
    /// <summary>By offer id. One that is over stays here, so that it is not made again.</summary>
    public Dictionary<string, OfferProfileData> ActiveOffers { get; private set; } = [];

    public OffersHistory History { get; private set; } = new();

    public OfferStateEnum GetOfferState(string offerId) => ActiveOffers.GetValueOrDefault(offerId)?.State ?? OfferStateEnum.None;
    public long GetOfferStartTimestamp(string offerId) => ActiveOffers.GetValueOrDefault(offerId)?.StartTimestamp ?? 0;

    public void SetOfferState(string offerId, OfferStateEnum state) => Change(offerId, offer => offer.State = state);
    public void SetOfferResult(string offerId, OfferResultEnum result) => Change(offerId, offer => offer.Result = result);

    public void AddPurchaseRecord(string offerId, OfferPurchaseRecord purchase)
    {
        if (!ActiveOffers.ContainsKey(offerId)) throw new InvalidOperationException($"Offer with id {offerId} not found");
        Change(offerId, offer => offer.PurchaseRecords.Add(purchase));
    }

    public void AddHistoryRecord(OfferHistoryRecord record)
    {
        History.Records.Add(record);
        IncrementRevision();
    }

    /// <summary>
    /// The newer copy decides, as it does for the wallet. An offer that was only paid for in the older copy is handed over again, because its goods
    /// are in the older wallet, which is dropped.
    /// </summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((OffersProfileComponent)args.ComponentA, (OffersProfileComponent)args.ComponentB);
        var (newer, older) = a.Revision > b.Revision ? (a, b) : (b, a);
        var merged = Merge(newer, older);
        foreach (var (id, offer) in older.ActiveOffers)
            if (offer.IsPaid && newer.ActiveOffers.GetValueOrDefault(id) is not { IsPaid: true })
                merged.ActiveOffers[id] = offer with { State = OfferStateEnum.RewardReadyToReceive };
        return merged;
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not OffersProfileComponent other) return;
        foreach (var (id, offer) in other.ActiveOffers) ActiveOffers[id] = ActiveOffers.TryGetValue(id, out var own) ? offer.Merge(own) : offer;
        History = other.History.GetClone();
    }

    /// <summary>The base, with the offers that only the other one knows.</summary>
    public static OffersProfileComponent Merge(OffersProfileComponent baseComponent, OffersProfileComponent otherComponent) => new()
    {
        ActiveOffers = otherComponent.ActiveOffers.Concat(baseComponent.ActiveOffers).GroupBy(static offer => offer.Key)
            .ToDictionary(static copies => copies.Key, static copies => copies.Last().Value),
        History = OffersHistory.Merge(baseComponent.History, otherComponent.History),
    };

    void Change(string offerId, Action<OfferProfileData> change)
    {
        if (!ActiveOffers.TryGetValue(offerId, out var offer)) return;
        change(offer);
        IncrementRevision();
    }
}

public sealed record OfferProfileData
{
    public string OfferId { get; init; } = "";

    /// <summary>Unix seconds.</summary>
    public long StartTimestamp { get; init; }

    public OfferStateEnum State { get; set; }

    /// <summary>Only valid once the offer is completed.</summary>
    public OfferResultEnum Result { get; set; }

    /// <summary>The oldest first.</summary>
    public List<OfferPurchaseRecord> PurchaseRecords { get; init; } = [];

    public bool IsPaid => State == OfferStateEnum.RewardReadyToReceive || (State == OfferStateEnum.Completed && Result == OfferResultEnum.Purchased);

    /// <summary>This offer, with the purchases of both copies.</summary>
    public OfferProfileData Merge(OfferProfileData other)
    {
        ArgumentNullException.ThrowIfNull(other);
        return this with { PurchaseRecords = [.. PurchaseRecords.Concat(other.PurchaseRecords).DistinctBy(static purchase => purchase.PurchaseDate)] };
    }

    public void RemoveFirstPurchaseRecords(int count) => PurchaseRecords.RemoveRange(0, Math.Clamp(count, 0, PurchaseRecords.Count));
}

/// <param name="ProductId">The id in the store.</param>
public sealed record OfferPurchaseRecord(ProductPriceTypeEnum PurchaseType, string ProductId, OfferActionIdEnum ActionId, DateTime PurchaseDate);

public sealed record OfferHistoryRecord(
    string OfferId, OfferResultEnum Result, DateTime EndDate, DateTime StartDate, List<OfferPurchaseRecord> PurchaseRecords);

/// <summary>The offers that are over, the oldest first.</summary>
public sealed class OffersHistory
{
    public List<OfferHistoryRecord> Records { get; private set; } = [];

    public void RemoveFirstRecords(int count) => Records.RemoveRange(0, Math.Min(Math.Abs(count), Records.Count));

    public OffersHistory GetClone() => new() { Records = Records.ConvertAll(static record => record with { PurchaseRecords = [.. record.PurchaseRecords] }) };

    /// <summary>Keeps the first record of each offer.</summary>
    public static OffersHistory Merge(OffersHistory historyA, OffersHistory historyB) =>
        new OffersHistory { Records = [.. historyA.Records.Concat(historyB.Records).DistinctBy(static record => record.OfferId)] }.GetClone();
}
