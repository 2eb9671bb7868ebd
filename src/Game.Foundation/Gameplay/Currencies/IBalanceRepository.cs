namespace Gameplay.Currencies;

/// <summary>Where balances are stored.</summary>
public interface IBalanceRepository
{
    event Action<BalanceChangeInfo>? Changed;

    long GetBalance(string balanceType);

    /// <summary>Never takes a balance below zero.</summary>
    void ChangeByDelta(string balanceType, int delta, long currentTimestamp, BalanceChangeTypeEnum changeType, string requestPoint, string pointId);
}
