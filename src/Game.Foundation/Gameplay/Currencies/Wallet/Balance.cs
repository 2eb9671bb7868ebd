namespace Gameplay.Currencies.Wallet;

/// <summary>How much the player has of one currency.</summary>
public sealed class Balance(string balanceType, long value = 0)
{
    public Balance() : this("") { }

    public string BalanceType { get; private set; } = balanceType;

    /// <summary>A damaged save may hold less than nothing.</summary>
    public long Value { get => Math.Max(0, field); private set; } = value;

    /// <summary>Unix seconds of the last change.</summary>
    public long Timestamp { get; private set; }

    public void ChangeByDelta(int delta, long newTimestamp)
    {
        Timestamp = newTimestamp;
        Value = delta > long.MaxValue - Value ? long.MaxValue : Math.Max(0, Value + delta);
    }

    internal void Replace(long value) => Value = value;

    public override string ToString() => $"[Balance: balanceType = {BalanceType}, value = {Value}, timestamp = {Timestamp}]";
}
