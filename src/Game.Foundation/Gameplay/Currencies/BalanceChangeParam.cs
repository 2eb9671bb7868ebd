namespace Gameplay.Currencies;

/// <summary>A request to change one balance.</summary>
/// <param name="Value">The amount, positive for withdrawals too.</param>
/// <param name="RequestPoint">Where the change was asked for.</param>
/// <param name="PointId">Says it more precisely: the product id of a purchase.</param>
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
