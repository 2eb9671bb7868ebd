using Gameplay.Currencies;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>Each lock is earned anew: the keys that one leaves over are lost.</summary>
public sealed class RoomItemUnlockResetBalanceAfterPurchase(IGameCurrencyService gameCurrencyService)
{
    public void Run(string balanceType) =>
        gameCurrencyService.ChangeBalance(new(balanceType, 0, BalanceChangeTypeEnum.SetZero, nameof(RoomItemUnlockResetBalanceAfterPurchase)));
}
