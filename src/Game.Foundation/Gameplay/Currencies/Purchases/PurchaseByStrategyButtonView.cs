using System.Numerics;
using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Buttons;

namespace Gameplay.Currencies.Purchases;

/// <summary>A button that shows a price and buys when it is tapped. It also reacts when the player can't pay, so that the game can help.</summary>
public class PurchaseByStrategyButtonView : VisibleBaseMediatorComponent
{
    IPurchaseButtonViewModel? _model;

    public required BaseButtonEx Button { get; init; }

    // Outputs for the template.
    public EngineEventString PriceInfoChanged { get; } = new();
    public EngineEventString CurrencyChanged { get; } = new();
    public EngineEvent BecomeSoft { get; } = new();
    public EngineEvent BecomeAds { get; } = new();
    public EngineEvent BecomeInteractable { get; } = new();
    public EngineEvent BecomeNonInteractable { get; } = new();
    public EngineEvent PurchaseSuccess { get; } = new();
    public EngineEvent PurchaseFailed { get; } = new();
    public EngineEvent Enough { get; } = new();
    public EngineEvent NotEnough { get; } = new();

    /// <summary>In pixels of the screen.</summary>
    public Vector3 PurchaseButtonCoords => Button.Transform.Position;

    protected IPurchaseButtonViewModel? ViewModel => _model;

    /// <summary>Replaces the previous model.</summary>
    public void Init(IPurchaseButtonViewModel model)
    {
        Forget();
        _model = model;
        model.View = this;
        model.Updated += OnUpdated;
        model.PurchaseSucceed += PurchaseSuccess.Invoke;
        model.PurchasedFailed += OnPurchaseFailed;
        model.EnoughChanged += OnEnoughChanged;
        OnEnoughChanged(model.IsEnough);
        OnUpdated();
    }

    public void SetInteractable(bool isInteractable) => (isInteractable ? BecomeInteractable : BecomeNonInteractable).Invoke();

    protected virtual void AfterUpdated() { }
    protected virtual void OnClicked() => _model?.TryPurchase();

    protected override void OnEnabled() => Button.Clicked += OnClicked;
    protected override void OnDisabled() => Button.Clicked -= OnClicked;
    protected override void OnDestroyed() => Forget();

    void OnEnoughChanged(bool isEnough) => (isEnough ? Enough : NotEnough).Invoke();
    void OnPurchaseFailed(FailArgs failArgs) => PurchaseFailed.Invoke();

    void OnUpdated()
    {
        var (currency, price) = _model!.GetPriceDescriptionInfo();
        PriceInfoChanged.Invoke(price);
        CurrencyChanged.Invoke(currency);
        if (_model.PurchaseType == PurchaseButtonStrategyEnum.ByWatchAds) BecomeAds.Invoke();
        else if (_model.PurchaseType == PurchaseButtonStrategyEnum.GameCurrency) BecomeSoft.Invoke();
        AfterUpdated();
    }

    void Forget()
    {
        if (_model is null) return;
        _model.Updated -= OnUpdated;
        _model.PurchaseSucceed -= PurchaseSuccess.Invoke;
        _model.PurchasedFailed -= OnPurchaseFailed;
        _model.EnoughChanged -= OnEnoughChanged;
        _model = null;
    }
}
