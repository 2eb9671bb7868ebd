namespace Gameplay.Currencies;

/// <summary>The report of one change.</summary>
/// <param name="RequestedDelta">As asked for: a balance stops at zero, so less may have been taken.</param>
public readonly record struct BalanceChangeInfo(
    string BalanceType, long NewBalance, int RequestedDelta, BalanceChangeTypeEnum ChangeType, string RequestPoint, string PointId)
{
    public int Delta => ChangeType is BalanceChangeTypeEnum.Withdraw or BalanceChangeTypeEnum.SetZero
        ? Math.Min(RequestedDelta, -RequestedDelta)
        : Math.Max(RequestedDelta, -RequestedDelta);

    public string RequestLocationInfo => $"{RequestPoint} | {PointId}";

    public override string ToString() =>
        $"{(RequestedDelta < 0 ? "-" : "+")}{Math.Abs((long)RequestedDelta):D9}\t{BalanceType}\t{RequestPoint}_{PointId}"
        + $"\tNewBalance\t{NewBalance:D9}\tChangeType\t{ChangeType}";
}

/// <summary>A request to change one balance.</summary>
/// <param name="Value">The amount, positive for withdrawals too.</param>
/// <param name="RequestPoint">Where the change was asked for.</param>
/// <param name="PointId">Adds a detail, such as the product id of a purchase.</param>
public readonly record struct BalanceChangeParam(string BalanceType, int Value, BalanceChangeTypeEnum ChangeType, string RequestPoint, string PointId = "")
{
    public int GetDelta(int currentBalance) => ChangeType switch
    {
        BalanceChangeTypeEnum.Withdraw => -Value,
        BalanceChangeTypeEnum.Deposit => Value,
        BalanceChangeTypeEnum.SetZero => -currentBalance,
        _ => 0,
    };
}

public enum BalanceChangeTypeEnum
{
    /// <summary>The profile has replaced its data: nothing was earned or spent.</summary>
    Init = 0,

    Withdraw = 1,
    Deposit = 2,
    SetZero = 3,
}
