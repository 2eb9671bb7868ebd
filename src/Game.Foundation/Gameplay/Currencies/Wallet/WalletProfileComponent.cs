using Services.Profile;

namespace Gameplay.Currencies.Wallet;

/// <summary>All that the player owns in currencies.</summary>
public sealed class WalletProfileComponent(List<Balance> balances) : ProfileComponent(ProfileComponentTypeEnum.Wallet)
{
    public WalletProfileComponent() : this([]) { }

    public event Action<BalanceChangeInfo>? BalanceChanged;

    public List<Balance> Balances { get; private set; } = balances;

    /// <summary>The live balance; a missing one is made. A currency that a save holds twice counts with the last one.</summary>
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
        // More than a change can name may have been there.
        if (changeType == BalanceChangeTypeEnum.SetZero) balance.Replace(0);
        BalanceChanged?.Invoke(new(currencyType, balance.Value, delta, changeType, requestPoint, pointId));
        IncrementRevision();
    }

    /// <summary>The newer wallet wins as a whole: adding up two copies would give back what was spent.</summary>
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
