using Core.Coroutines;
using Core.UI.Localization;

namespace Gameplay.Currencies.Views;

/// <summary>Shows a balance beside its limit, "7/20". That text does not count up.</summary>
public sealed class LimitedBalanceViewModel : BalanceViewModel
{
    readonly ILazy<ILocalizationService> _localizationService;
    readonly Func<int?>? _getMaxLimit;
    readonly Func<int, int>? _cap;

    public LimitedBalanceViewModel(
        IBalanceView view, ILazy<IGameCurrencyService> gameCurrencyService, ICoroutineService coroutineService,
        ILazy<ILocalizationService> localizationService, Func<int?>? getMaxLimit, Func<int, int>? cap = null, Func<bool>? isEnabled = null)
        : base(view, gameCurrencyService, coroutineService, isEnabled)
    {
        (_localizationService, _getMaxLimit, _cap) = (localizationService, getMaxLimit, cap);
        Update();
    }

    /// <summary>The share of the limit that the player has, from 0 to 1.</summary>
    public event Action<float>? NormalizedOffsetChanged;

    public override string GetBalanceInfo()
    {
        if (Service is not { IsReady: true }) return _localizationService.Value?.Get("BALANCE_MESSAGE_IS_LOADING", "Loading..") ?? "Loading..";
        return _getMaxLimit?.Invoke() is > 0 and var limit ? $"{GetBalanceCap(BalanceValue + Offset)}/{limit}" : $"{GetBalanceCap(BalanceValue + Offset)}";
    }

    public int GetBalanceCap(int balance) => _cap?.Invoke(balance) ?? balance;

    public float GetNormalizedValue() => _getMaxLimit?.Invoke() is > 0 and var limit ? Math.Clamp((float)(BalanceValue + Offset) / limit, 0, 1) : 0;

    protected override void AfterBalanceChanged() => NormalizedOffsetChanged?.Invoke(GetNormalizedValue());
}
