using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Data;
using Core.UI.Texts;
using Core.UI.Tooltips;
using Core.Utilities;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>Sells the next step of the room. Each tap asks the room which step that is.</summary>
public sealed class RoomBuildStepPurchaseButtonViewModel : IPurchaseButtonViewModel, IDisposable
{
    /// <summary>Seconds to look at what was just built. Until they are over, a press that the player can't afford only shakes the button.</summary>
    const float LookLength = 1.2f;

    readonly ILazy<IRoomService> _roomServiceLazy;
    readonly ILogsService _logsService;
    readonly ITooltipsService _tooltipService;
    readonly IGameCurrencyService _gameCurrencyService;
    readonly RoomItemUnlockResetBalanceAfterPurchase _roomItemUnlockResetBalanceAfterPurchase;
    readonly string _location;
    readonly EventWrapper _updateSourceEvent;
    readonly Func<bool>? _isAvailableGetter;
    double _lookedUntil;

    /// <param name="location">Where on the screen it is bought.</param>
    /// <param name="updateSourceEvent">Raised by the screen when there may be something else to buy.</param>
    /// <param name="isAvailableGetter">While it says no, a tap does nothing.</param>
    public RoomBuildStepPurchaseButtonViewModel(
        ILazy<IRoomService> roomServiceLazy, ILogsService logsService, ITooltipsService tooltipService, IGameCurrencyService gameCurrencyService,
        RoomItemUnlockResetBalanceAfterPurchase roomItemUnlockResetBalanceAfterPurchase, string location, EventWrapper updateSourceEvent,
        Func<bool>? isAvailableGetter)
    {
        (_roomServiceLazy, _logsService, _tooltipService, _gameCurrencyService) = (roomServiceLazy, logsService, tooltipService, gameCurrencyService);
        (_roomItemUnlockResetBalanceAfterPurchase, _location) = (roomItemUnlockResetBalanceAfterPurchase, location);
        (_updateSourceEvent, _isAvailableGetter) = (updateSourceEvent, isAvailableGetter);
        updateSourceEvent.Raised += Update;
        Update();
    }

    public event Action? Updated;
    public event Action? PurchaseSucceed;
    public event Action<FailArgs>? PurchasedFailed;
    public event Action<bool>? EnoughChanged;
    public event Action? DisposeCalled;

    /// <summary>With the number of all keys that a lock has taken, also those beyond its price.</summary>
    public event Action<int>? KeysTaken;

    public PurchaseByStrategyButtonView? View { private get; set; }
    public bool IsEnough => Rooms is { IsEnoughToPurchaseNextBuildStep: true };
    public PurchaseButtonStrategyEnum PurchaseType => GetStrategy("")?.StrategyType ?? PurchaseButtonStrategyEnum.None;

    IRoomService? Rooms => _roomServiceLazy.Value;

    public void OnStepBuilt() => _lookedUntil = EngineTime.Now + LookLength;

    public void TryPurchase()
    {
        if (_isAvailableGetter is { } isAvailable && !isAvailable()) return;
        if (!IsEnough && EngineTime.Now < _lookedUntil)
        {
            OnFailed(new CommonFailArgs(FailReasonEnum.NotAvailable));
            return;
        }
        // Read before the purchase, because afterwards the room already describes the next step.
        var strategy = GetStrategy(_location);
        var (result, product, price) = (strategy?.PurchaseResultInfo ?? "", strategy?.ProductId, strategy?.Price);
        Rooms?.RequestPurchaseNextBuildStep(new(() => OnSuccess(result, product, price), OnFailed));
    }

    /// <summary>Keys are counted against the price of the lock: "1 / 3".</summary>
    public (string Currency, string Price) GetPriceDescriptionInfo()
    {
        if (GetStrategy("") is not { } strategy) return ("", "");
        if (!RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_UNLOCK.Equals(strategy.ProductId, StringComparison.OrdinalIgnoreCase))
        {
            string currency = strategy.PriceDescriptionInfo.Currency;
            return (currency, $"{(strategy.Price?.FirstPriceValue ?? 0).ToBeautyShortNumeric(1, minIndex: 1)} {TextSpriteConsts.ToTextSpriteTag(currency)}");
        }
        if (Rooms!.GetCurrentRoomNextStepPrice() is not { FirstCurrency: { } lockCurrency } price)
        {
            _logsService.Error("Unlock price is null");
            return ("", "");
        }
        long keys = price.GetSumPrice(GameCurrencyConsts.KEY), owned = Math.Min(_gameCurrencyService.GetBalanceValue(GameCurrencyConsts.KEY), keys);
        return (lockCurrency, $"{owned} / {keys} {TextSpriteConsts.ToTextSpriteTag(lockCurrency)}");
    }

    public void Update()
    {
        CheckEnough();
        Updated?.Invoke();
    }

    public void CheckEnough() => EnoughChanged?.Invoke(IsEnough);

    public void Dispose()
    {
        _updateSourceEvent.Raised -= Update;
        DisposeCalled?.Invoke();
    }

    IPurchaseStrategy? GetStrategy(string runPoint) => Rooms?.GetCurrentRoomNextStepPurchaseStrategy(runPoint);

    void OnSuccess(string result, string? product, Price? price)
    {
        if (View.Exists())
            _tooltipService.ShowTooltip(new TextOnlyTooltipShowParams(
                result, TooltipTypeEnum.reward, View.PurchaseButtonCoords, size: 2, duration: 1, useOffsetByActiveTooltipsCount: true));
        PurchaseSucceed?.Invoke();
        if (product == RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_UNLOCK && price?.FirstCurrency is { } keys)
        {
            int taken = (int)price.FirstPriceValue + _gameCurrencyService.GetBalanceValue(keys);
            _roomItemUnlockResetBalanceAfterPurchase.Run(keys);
            KeysTaken?.Invoke(taken);
        }
        Update();
    }

    void OnFailed(FailArgs failArgs)
    {
        _logsService.Verbose($"[failArgs = {failArgs}]");
        PurchasedFailed?.Invoke(failArgs);
    }
}

/// <summary>The keys that are left over when a lock has been opened are lost: the player has to earn each lock anew.</summary>
public sealed class RoomItemUnlockResetBalanceAfterPurchase(IGameCurrencyService gameCurrencyService)
{
    public void Run(string balanceType) =>
        gameCurrencyService.ChangeBalance(new(balanceType, 0, BalanceChangeTypeEnum.SetZero, nameof(RoomItemUnlockResetBalanceAfterPurchase)));
}

/// <summary>For an ordinary purchase button that sells the next step.</summary>
public sealed class RoomStepBuildPurchaseDescriptionProvider(IRoomService roomService, string runPoint) : IPurchaseDescriptionProvider
{
    public PurchaseRequestDescription? GetDescription() => roomService.GetCurrentRoomNextBuildStepPurchaseDescription(runPoint);
}

/// <summary>The main button: it builds for gold and unlocks for keys.</summary>
public sealed class RoomBuildPurchaseByStrategyButtonView : PurchaseByStrategyButtonView
{
    bool _isPressed;

    /// <summary>What was bought is still appearing. One press during that time is carried out afterwards, if the button can still be used.</summary>
    public bool IsBusy
    {
        get;
        set
        {
            field = value;
            if (value || !_isPressed) return;
            _isPressed = false;
            if (IsActiveAndEnabled && CanvasGroup.Allows(SceneObject)) OnClicked();
        }
    }

    // Outputs for the template.
    public EngineEvent BecomeBuildStep { get; } = new();
    public EngineEvent BecomeUnlockStep { get; } = new();

    protected override void AfterUpdated()
    {
        string currency = ViewModel?.GetPriceDescriptionInfo().Currency ?? "";
        (currency is "" or GameCurrencyConsts.GOLD ? BecomeBuildStep : BecomeUnlockStep).Invoke();
    }

    protected override void OnClicked()
    {
        if (IsBusy) _isPressed = true;
        else base.OnClicked();
    }
}
