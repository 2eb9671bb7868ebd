using Services.Profile;

namespace Gameplay.Currencies.Wallet;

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
