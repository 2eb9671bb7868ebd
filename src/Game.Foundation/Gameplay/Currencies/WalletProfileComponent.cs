using System.Runtime.Serialization;
using Services.JsonSerialization;
using Services.Profile;

namespace Gameplay.Currencies;

/// <summary>All that the player owns in currencies.</summary>
public sealed class WalletProfileComponent(List<Balance> balances) : ProfileComponent(ProfileComponentTypeEnum.Wallet)
{
    public WalletProfileComponent() : this([]) { }

    public event Action<BalanceChangeInfo>? BalanceChanged;

    public List<Balance> Balances { get; private set; } = balances;

    /// <summary>The live balance, created if it is missing. If a save contains a currency twice, the last entry counts.</summary>
    public Balance GetBalance(string balanceType)
    {
        if (Find(balanceType) is { } found) return found;
        var created = new Balance(balanceType);
        Balances.Add(created);
        return created;
    }

    public void ChangeByDelta(
        string currencyType, int delta, long timestamp, BalanceChangeTypeEnum changeType, string requestPoint, string pointId)
    {
        var balance = GetBalance(currencyType);
        balance.ChangeByDelta(delta, timestamp);
        // A balance can be larger than the delta, which is an int.
        if (changeType == BalanceChangeTypeEnum.SetZero) balance.Replace(0);
        BalanceChanged?.Invoke(new(currencyType, balance.Value, delta, changeType, requestPoint, pointId));
        IncrementRevision();
    }

    /// <summary>
    /// The newer wallet wins: adding up two copies would give back what was spent. Only currencies that it lacks come from the older one.
    /// </summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((WalletProfileComponent)args.ComponentA, (WalletProfileComponent)args.ComponentB);
        var (newer, older) = a.Revision > b.Revision ? (a, b) : (b, a);
        var ids = newer.Balances.Concat(older.Balances).Select(static balance => balance.BalanceType).Distinct(StringComparer.OrdinalIgnoreCase);
        return new WalletProfileComponent([.. ids.Select(id => new Balance(id, (newer.Find(id) ?? older.Find(id))!.Value))]);
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not WalletProfileComponent other) return;
        foreach (var balance in other.Balances) GetBalance(balance.BalanceType).Replace(balance.Value);
    }

    public override string ToString() => $"[{nameof(WalletProfileComponent)}: balances: {string.Join("  |  ", Balances)} {base.ToString()}]";

    Balance? Find(string balanceType)
    {
        for (int i = Balances.Count - 1; i >= 0; i--)
            if (Balances[i].BalanceType.Equals(balanceType, StringComparison.OrdinalIgnoreCase)) return Balances[i];
        return null;
    }
}

/// <summary>How much the player has of one currency.</summary>
public sealed class Balance(string balanceType, long value = 0)
{
    public Balance() : this("") { }

    public string BalanceType { get; private set; } = balanceType;

    [JsonSkip]
    public long Value { get; private set; } = value;

    /// <summary>A negative balance means that the save is damaged.</summary>
    [JsonMember("value")]
    internal long SavedValue { get => Value; set => Value = value >= 0 ? value : throw new InvalidDataException($"A balance of {value}"); }

    /// <summary>Unix seconds of the last change.</summary>
    public long Timestamp { get; private set; }

    public void ChangeByDelta(int delta, long newTimestamp)
    {
        Timestamp = newTimestamp;
        Value = delta > long.MaxValue - Value ? long.MaxValue : Math.Max(0, Value + delta);
    }

    [OnDeserialized]
    void OnRead(StreamingContext context)
    {
        if (BalanceType.Length == 0) throw new InvalidDataException("A balance must say of which currency it is.");
        Timestamp = Math.Max(0, Timestamp);
    }

    internal void Replace(long value) => Value = value;

    public override string ToString() => $"[Balance: balanceType = {BalanceType}, value = {Value}, timestamp = {Timestamp}]";
}

/// <summary>Where balances are stored.</summary>
public interface IBalanceRepository
{
    event Action<BalanceChangeInfo>? Changed;

    long GetBalance(string balanceType);

    /// <summary>Never takes a balance below zero.</summary>
    void ChangeByDelta(string balanceType, int delta, long currentTimestamp, BalanceChangeTypeEnum changeType, string requestPoint, string pointId);
}

/// <summary>One currency's view of the wallet in the player's profile.</summary>
public sealed class ProfileBalanceRepository : IBalanceRepository
{
    readonly WalletProfileComponent _wallet;
    readonly string _balanceType;

    public ProfileBalanceRepository(IProfileService profileService, string balanceType)
    {
        (_wallet, _balanceType) = (profileService.GetProfileComponent<WalletProfileComponent>(), balanceType);
        _wallet.BalanceChanged += OnBalanceChanged;
        _wallet.DataComponentChanged += OnProfileReplaced;
    }

    public event Action<BalanceChangeInfo>? Changed;

    public long GetBalance(string balanceType) => _wallet.GetBalance(balanceType).Value;

    public void ChangeByDelta(
        string balanceType, int delta, long currentTimestamp, BalanceChangeTypeEnum changeType, string requestPoint, string pointId) =>
        _wallet.ChangeByDelta(balanceType, delta, currentTimestamp, changeType, requestPoint, pointId);

    void OnBalanceChanged(BalanceChangeInfo info)
    {
        if (info.BalanceType == _balanceType) Changed?.Invoke(info);
    }

    void OnProfileReplaced(object? sender, EventArgs args) =>
        Changed?.Invoke(new(_balanceType, GetBalance(_balanceType), 0, BalanceChangeTypeEnum.Init, "", ""));
}
