using System.Runtime.Serialization;
using Services.JsonSerialization;

namespace Gameplay.Currencies.Wallet;

/// <summary>How much the player has of one currency.</summary>
public sealed class Balance(string balanceType, long value = 0)
{
    public Balance() : this("") { }

    public string BalanceType { get; private set; } = balanceType;

    [JsonSkip]
    public long Value { get; private set; } = value;

    /// <summary>Less than nothing can only be damage.</summary>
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
    }

    internal void Replace(long value) => Value = value;

    public override string ToString() => $"[Balance: balanceType = {BalanceType}, value = {Value}, timestamp = {Timestamp}]";
}
