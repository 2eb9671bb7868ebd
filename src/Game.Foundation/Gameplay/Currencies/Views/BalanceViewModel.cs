using Core.Coroutines;
using Core.UI.Localization;
using Core.UI.Visibility;
using Core.Utilities;

namespace Gameplay.Currencies.Views;

/// <summary>
/// Follows a balance and counts towards each new value. Its owner can shift what is shown: coins that still fly are not on the counter yet.
/// </summary>
public class BalanceViewModel : VisiblilitySwitcher, IDisposable
{
    readonly IBalanceView _view;
    readonly ILazy<IGameCurrencyService> _gameCurrencyService;
    readonly Func<bool>? _isEnabled;
    readonly ReactiveInt _shownValue;

    public BalanceViewModel(
        IBalanceView view, ILazy<IGameCurrencyService> gameCurrencyService, ICoroutineService coroutineService, Func<bool>? isEnabled = null)
    {
        (_view, _gameCurrencyService, _isEnabled) = (view, gameCurrencyService, isEnabled);
        _shownValue = new(coroutineService, 0);
        _shownValue.ValueChanged += _ => view.SetBalanceString(GetBalanceInfo());
        if (gameCurrencyService.Value is null) gameCurrencyService.ValueFound += Subscribe;
        else Subscribe();
    }

    public event Action? Changed;
    public event Action? Paid;

    public virtual int BalanceValue => Service?.GetBalanceValue(_view.CurrencyType) ?? 0;

    protected IGameCurrencyService? Service => _gameCurrencyService.Value;
    protected int Offset { get; private set; }

    public void Update() => OnBalanceChanged(animated: true);

    public void ChangeCountOffset(int delta, bool animated = true) => SetCountOffset(Offset + delta, animated);

    public void SetCountOffset(int value, bool animated)
    {
        Offset = value;
        OnBalanceChanged(animated);
    }

    public void OnBalanceChanged(bool animated)
    {
        _view.SetEnabled(_isEnabled?.Invoke() ?? true);
        _shownValue.SetValue(BalanceValue + Offset, animated);
        Changed?.Invoke();
        AfterBalanceChanged();
    }

    /// <summary>The text on the counter.</summary>
    public virtual string GetBalanceInfo() => _shownValue.Value.ToBeautyShortNumeric(1, minIndex: 2);

    public virtual void Dispose()
    {
        _gameCurrencyService.ValueFound -= Subscribe;
        if (Service is { } service)
        {
            service.BalanceChanged -= OnBalanceChanged;
            service.StateChanged -= OnStateChanged;
        }
        _shownValue.Dispose();
        GC.SuppressFinalize(this);
    }

    protected virtual void AfterBalanceChanged() { }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility) => Update();

    void Subscribe()
    {
        Service!.BalanceChanged += OnBalanceChanged;
        Service.StateChanged += OnStateChanged;
    }

    void OnBalanceChanged(BalanceChangeInfo change)
    {
        if (change.BalanceType != _view.CurrencyType) return;
        // Coins may set off before the player is given them. The counter went down for them at once, so it comes back at once.
        bool isOnItsWay = change.Delta > 0 && change.Delta <= -Offset;
        OnBalanceChanged(animated: !isOnItsWay);
        if (change.Delta < 0) Paid?.Invoke();
    }

    void OnStateChanged(ServiceStateEnum state) => Update();
}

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
