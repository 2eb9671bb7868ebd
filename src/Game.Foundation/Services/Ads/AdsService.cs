using Core.Coroutines;
using Core.UI.Layout;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Connectivity;
using Services.Profile;

namespace Services.Ads;

/// <summary>Shows advertisements that pay with a reward. Where nobody supplies any, there is no such service.</summary>
public interface IAdsService : IService
{
    IAdsStatusService AdsStatusService { get; }
    bool IsEnabled { get; }

    /// <summary>Gives the reward without an advertisement when advertisements are off, or the rules don't allow one.</summary>
    void RunAdCommand(AdArgs args);

    /// <param name="location">Name of an <see cref="AdLocationClientEnum"/> value. One without a rule shows advertisements.</param>
    bool ShouldAdBeShown(string location);
}

public static class AdsGameEvents
{
    /// <summary>Fired for every request, whether an advertisement is shown or not.</summary>
    public sealed class AdRunCalledEvent(AdArgs args) : GameEvent
    {
        public AdArgs Args => args;
    }

    public sealed class BeforeAdShownEvent(AdArgs args) : GameEvent
    {
        public AdArgs Args => args;
    }

    public sealed class AfterFullscreenAdEndedEvent(AdUnitTypeEnum unitType) : GameEvent
    {
        public AdUnitTypeEnum UnitType => unitType;
    }
}

/// <summary>Also keeps the place of a banner free, and carries out the purchase that removes the banners.</summary>
public sealed class AdsService(
    IRegs regs, IAdsInitializer adsInitializer, IAdsContext adsContext, IAdsStatusService adsStatusService, IAdRunModelsProvider adRunModelsProvider,
    ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IAdsService, ICanvasOffsetsProvider, IRewardApplier
{
    readonly IInternetCheckService _internetCheckService = regs.Need<IInternetCheckService>();
    readonly IEventBus _eventBus = regs.Need<IEventBus>();
    IAdsProxy? _proxy;

    public event Action<AdArgs>? BeforeAdShow;
    public event Action<AdArgs>? AdStarted;
    public event Action? Inited;
    public event Action? AdFinished;
    public event Action? AfterAdEnded;
    public event Action<CanvasOffsets>? OffsetsChanged;

    public IAdsStatusService AdsStatusService => adsStatusService;
    public bool IsEnabled => adRunModelsProvider.IsEnabled;
    public CanvasOffsets Offsets { get; private set; }

    public bool ShouldAdBeShown(string location) => !adRunModelsProvider.TryGetAdModel(location, out var rule) || rule.IsReadyToShow;

    public void RunAdCommand(AdArgs args)
    {
        _eventBus.Fire(new AdsGameEvents.AdRunCalledEvent(args));
        LogsService.Info($"{args}");
        if (!IsEnabled) args.ForceSuccess();
        else if (!IsReady) DoOffline(args);
        else if (args is BannerAdArgs { IsVisible: false }) Run(args);
        else if (!ShouldAdBeShown(args.AdLocation)) args.ForceSuccess();
        else
            _internetCheckService.CheckInternetState(new(internet =>
            {
                if (internet.IsInternetAvailable && IsReady)
                {
                    Run(args);
                    return;
                }
                LogsService.Warning("[IsConnected = false]");
                args.Callback.Error(new(FailReasonEnum.NoInternet));
            }));
    }

    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CustomActionRewardData { ActionTypeParsed: RewardActionTypeEnum.RemoveAds }) return false;
        if (regs.Resolve<IProfileService>() is not { } profile) return false;
        profile.GetProfileComponent<AdsProfileComponent>().AdsStatus |= AdsStatusEnum.RemovedByIAP;
        rewardEntity.Callback?.Success();
        return true;
    }

    /// <summary>Ready even without a supplier: requests for an advertisement then fail.</summary>
    protected override Task InitAsyncInternal()
    {
        adRunModelsProvider.InitAsync().Forget();
        adsInitializer.Init(new(OnInited, failArgs => LogsService.Warning($"{failArgs}")));
        Ready();
        return Task.CompletedTask;
    }

    void OnInited(IAdsProxy proxy)
    {
        _proxy = proxy;
        adsStatusService.AdsStatusChanged += () => LogsService.Info($"{adsStatusService.AdsStatus}");
        proxy.FullscreenAdEnded += unit =>
        {
            AfterAdEnded?.Invoke();
            _eventBus.Fire(new AdsGameEvents.AfterFullscreenAdEndedEvent(unit.UnitType));
        };
        Inited?.Invoke();
    }

    void DoOffline(AdArgs args)
    {
        if (!adRunModelsProvider.TryGetAdModel(args.AdLocation, out var rule))
        {
            args.Callback.Error(new(FailReasonEnum.NotReady));
            return;
        }
        var policy = rule.OfflineBehaviourType;
        if (policy is DoOfflineEnum.FailAfterOfflinePopup or DoOfflineEnum.SuccessAfterOfflinePopup) _internetCheckService.ShowNoInternetInfo();
        if (policy is DoOfflineEnum.SuccessSilent or DoOfflineEnum.SuccessAfterOfflinePopup) args.ForceSuccess();
        else args.Callback.Error(new(FailReasonEnum.NoInternet));
    }

    void Run(AdArgs args)
    {
        BeforeAdShow?.Invoke(args);
        _eventBus.Fire(new AdsGameEvents.BeforeAdShownEvent(args));
        // Leaves listeners one frame to make room for the advertisement.
        regs.Need<ICoroutineService>().DelayFramesAction(() => Show(args), 1);
    }

    void Show(AdArgs args)
    {
        args.Callback.AdFinished += () => AdFinished?.Invoke();
        AdStarted?.Invoke(args);
        if (args is BannerAdArgs banner)
        {
            Offsets = GetOffsets(banner.IsVisible, banner.BannerLocation);
            OffsetsChanged?.Invoke(Offsets);
        }
        adsContext.LastAdPoint = args.AdLocation;
        var ruleType = adRunModelsProvider.TryGetAdModel(args.AdLocation, out var rule) ? rule.AdUnitType : default;
        if (_proxy is null) args.Callback.Error(new(FailReasonEnum.NotAvailable, "Nobody supplies advertisements."));
        else _proxy.ShowAd(args.AdUnitType ?? ruleType, args);
    }

    CanvasOffsets GetOffsets(bool isVisible, BannerLocationEnum bannerLocation)
    {
        if (!isVisible || adsStatusService.IsAdsRemoved) return default;
        float height = _proxy?.BannerSize.Y ?? 0;
        return bannerLocation switch
        {
            BannerLocationEnum.Top => new(Top: height, 0, 0, 0),
            BannerLocationEnum.Bottom => new(0, 0, Bottom: height, 0),
            _ => throw new ArgumentOutOfRangeException(nameof(bannerLocation), bannerLocation, null),
        };
    }
}
