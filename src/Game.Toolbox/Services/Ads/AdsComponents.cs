using Core.UI;
using Core.UI.Buttons;
using Services.Store;

namespace Services.Ads;

/// <summary>Lets a template look different where an advertisement would come. Without an advertisement provider, none ever comes.</summary>
public sealed class AdsLabelComponent : SceneBehaviourEx
{
    IAdsService? _adsService;

    /// <summary>Always look as if one came.</summary>
    public bool IsEnabledOverride { get; init; }

    /// <summary>Name of an <see cref="AdLocationClientEnum"/> value.</summary>
    public string AdLocation { get; init; } = "";

    // Outputs for the template.
    public EngineEvent EnabledEvent { get; } = new();
    public EngineEvent DisabledEvent { get; } = new();

    protected override void OnCreated() => _adsService = GlobalRegs.Regs.Resolve<IAdsService>();
    protected override void OnStart() => _adsService?.AdsStatusService.AdsStatusChanged += Show;
    protected override void OnEnabled() => Show();
    protected override void OnDestroyed() => _adsService?.AdsStatusService.AdsStatusChanged -= Show;

    void Show() => (IsEnabledOverride || _adsService?.ShouldAdBeShown(AdLocation) == true ? EnabledEvent : DisabledEvent).Invoke();
}

/// <summary>Sells the removal of the banners.</summary>
public sealed class RemoveAdsButton : SceneBehaviourEx
{
    const string Product = "com.varnholtgames.quorin.removeads";

    public required BaseButtonEx Button { get; init; }

    protected override void OnStart() => Button.Clicked += static () => GlobalRegs.Regs.Need<IEventBus>().Fire(
        new IAPPurchaseGameEvents.CallIAPPurchaseEvent(new(Product, nameof(RemoveAdsButton))));
}

/// <summary>Shows the main banner when a game mode becomes active, and hides it when the player has bought the removal of advertisements.</summary>
public sealed class AppRunStateBannerStrategy
{
    readonly IActivity _activity;

    public AppRunStateBannerStrategy(IActivity activity)
    {
        _activity = activity;
        activity.EnabledChanged += isEnabled =>
        {
            if (isEnabled && AdsService.IsReady && AdsService.IsEnabled && !AdsService.AdsStatusService.IsAdsRemoved) SetVisible(true);
        };
        AdsService.StateChanged += OnAdsStateChanged;
        AdsService.AdsStatusService.AdsStatusChanged += () =>
        {
            if (activity.IsActive) SetVisible(!AdsService.AdsStatusService.AdsStatus.HasFlag(AdsStatusEnum.RemovedByIAP));
        };
    }

    static IAdsService AdsService => GlobalRegs.Regs.Need<IAdsService>();

    void OnAdsStateChanged(ServiceStateEnum state)
    {
        if (state != ServiceStateEnum.READY) return;
        AdsService.StateChanged -= OnAdsStateChanged;
        if (_activity.IsActive) SetVisible(true);
    }

    void SetVisible(bool isVisible) => AdsService.RunAdCommand(
        new BannerAdArgs(nameof(AdLocationClientEnum.BannerMain), new(), "banner_switch", isVisible, BannerLocationEnum.Bottom));
}
