namespace Gameplay.Currencies;

public enum BalanceChangeTypeEnum
{
    /// <summary>The profile has replaced its data: nothing was earned or spent.</summary>
    Init = 0,

    Withdraw = 1,
    Deposit = 2,
    SetZero = 3,
}
