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
