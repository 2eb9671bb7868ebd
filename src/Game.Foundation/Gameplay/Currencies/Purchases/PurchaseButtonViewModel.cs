using Core.UI.Tooltips;

namespace Gameplay.Currencies.Purchases;

public interface IPurchaseButtonViewModel
{
    bool IsEnough { get; }
    PurchaseByStrategyButtonView? View { set; }
    PurchaseButtonStrategyEnum PurchaseType { get; }

    event Action? Updated;
    event Action? PurchaseSucceed;
    event Action<FailArgs>? PurchasedFailed;
    event Action<bool>? EnoughChanged;

    void TryPurchase();
    (string Currency, string Price) GetPriceDescriptionInfo();
}

/// <summary>Says what the button sells at the moment.</summary>
public interface IPurchaseDescriptionProvider
{
    /// <summary>Null when there is nothing to buy.</summary>
    PurchaseRequestDescription? GetDescription();
}

/// <summary>Sells one thing, paid in the way that fits its price. Its creator must dispose it.</summary>
public class PurchaseButtonViewModel : IPurchaseButtonViewModel, IDisposable
{
    readonly IGameCurrencyService _gameCurrencyService;
    readonly ITooltipsService _tooltipsService;
    readonly ILogsService _logsService;
    readonly IPurchaseDescriptionProvider _descriptionProvider;
    readonly EventWrapper _updateEvent;
    readonly string _location;
    readonly Func<bool>? _isAvailable;
    IPurchaseStrategy? _strategy;

    /// <param name="updateEvent">Raised by the owner when there may be something else to buy.</param>
    /// <param name="location">Where on the screen it is bought; advertisements are chosen by it.</param>
    /// <param name="isAvailable">While it says no, a tap does nothing.</param>
    public PurchaseButtonViewModel(
        IGameCurrencyService gameCurrencyService, ITooltipsService tooltipsService, ILogsService logsService,
        IPurchaseDescriptionProvider descriptionProvider, EventWrapper updateEvent, string location, Func<bool>? isAvailable = null)
    {
        (_gameCurrencyService, _tooltipsService, _logsService) = (gameCurrencyService, tooltipsService, logsService);
        (_descriptionProvider, _updateEvent, _location, _isAvailable) = (descriptionProvider, updateEvent, location, isAvailable);
        updateEvent.Raised += Update;
        gameCurrencyService.BalanceChanged += OnBalanceChanged;
        Update();
    }

    public event Action? Updated;
    public event Action? PurchaseSucceed;
    public event Action<FailArgs>? PurchasedFailed;
    public event Action<bool>? EnoughChanged;

    public bool IsEnough => _strategy?.IsEnough ?? false;
    public PurchaseButtonStrategyEnum PurchaseType => _strategy?.StrategyType ?? PurchaseButtonStrategyEnum.None;
    public PurchaseByStrategyButtonView? View { protected get; set; }

    public (string Currency, string Price) GetPriceDescriptionInfo() => _strategy?.PriceDescriptionInfo ?? ("", "");

    public void Update()
    {
        // If there is no price, the button stays as it was.
        if (_descriptionProvider.GetDescription() is { } description && _gameCurrencyService.GetPurchaseStrategy(description, _location) is { } strategy)
        {
            _strategy?.Dispose();
            _strategy = strategy;
            EnoughChanged?.Invoke(IsEnough);
        }
        Updated?.Invoke();
    }

    public void TryPurchase()
    {
        if (_isAvailable?.Invoke() ?? true)
            _strategy?.Purchase(new(_descriptionProvider.GetDescription(), new(OnPurchasedSuccess, OnPurchasedFailed)));
    }

    public void Dispose()
    {
        _updateEvent.Raised -= Update;
        _gameCurrencyService.BalanceChanged -= OnBalanceChanged;
        _strategy?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected virtual void OnPurchasedSuccess()
    {
        PurchaseSucceed?.Invoke();
        if (View.Exists())
            _tooltipsService.ShowTooltip(new TextOnlyTooltipShowParams(
                _strategy!.PurchaseResultInfo, TooltipTypeEnum.reward, View.PurchaseButtonCoords, size: 2, duration: 1, useOffsetByActiveTooltipsCount: true));
        Update();
    }

    protected virtual void OnPurchasedFailed(FailArgs failArgs)
    {
        _logsService.Verbose($"[failArgs = {failArgs}]");
        PurchasedFailed?.Invoke(failArgs);
    }

    void OnBalanceChanged(BalanceChangeInfo change)
    {
        if (_strategy?.Price?.AggregatedPrices.ContainsKey(change.BalanceType) == true) EnoughChanged?.Invoke(IsEnough);
    }
}
