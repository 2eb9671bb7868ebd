using Core.UI.Localization;
using Gameplay.Currencies;
using Services.Configuration;
using Services.PushNotifications;
using Services.Storage.Runtime;
using Services.Store;

namespace Services.Profile;

public interface IProfileSaver : IService;

/// <summary>Turns the moments after which progress must not be lost into save requests.</summary>
public sealed class ProfileSaver : Service, IProfileSaver
{
    readonly IProfileService _profileService;
    readonly IEngineLifecycle _engineLifecycle;
    readonly IEventBus _eventBus;
    readonly TickerWithInterval _ticker;

    public ProfileSaver(IConfigProxy<ProfileSaverConfig> config, IProfileService profileService, IEngineLifecycle engineLifecycle, IEventBus eventBus,
        ServiceInitParams serviceInitParams, ILogsService logsService) : base(serviceInitParams, logsService)
    {
        (_profileService, _engineLifecycle, _eventBus) = (profileService, engineLifecycle, eventBus);
        _ticker = new(engineLifecycle, () => config.Config.AutosaveIntervalSec);
        _ticker.IntervalTick += _ => Save(SaveProfileLocationEnum.AutosaveByInterval);
        // Subscribed this early because purchases from an earlier run and refilled currencies may be handed over before this service starts.
        eventBus.Subscribe<IAPPurchaseGameEvents.IAPPurchaseSucceedEvent>(_ => Save(SaveProfileLocationEnum.IAPPurchaseSuccess));
        eventBus.Subscribe<GameCurrencyGameEvents.SoftCurrencyChangedEvent>(_ => Save(SaveProfileLocationEnum.SoftCurChanged));
    }

    protected override Task InitAsyncInternal()
    {
        _eventBus.Subscribe<ProfileGameEvents.SaveProfileEvent>(saving => Save(saving.SaveLocation));
        _profileService.Updated += () => Save(SaveProfileLocationEnum.ProfileChanged);
        // One more frame follows. This saves at its end, when no command is half done: a purchase must be saved together with its price.
        _engineLifecycle.AppQuit += () => _engineLifecycle.FrameTick2 += _ => Save(SaveProfileLocationEnum.AppQuit);
        _engineLifecycle.AppPaused += isPaused =>
        {
            if (isPaused) Save(SaveProfileLocationEnum.AppPaused);
        };
        Ready();
        return Task.CompletedTask;
    }

    void Save(SaveProfileLocationEnum location)
    {
        _ticker.Reset();
        _profileService.Save(location.ToString(), "");
    }
}

public sealed class ProfileSaverConfig(float autosaveIntervalSec)
{
    public ProfileSaverConfig() : this(60) { }

    public float AutosaveIntervalSec { get; } = autosaveIntervalSec;
}

public sealed class ProfileSaverInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = regs.Config<ProfileSaverConfig>(ProfileProjectConfigKeyEnum.SaverConfig);
        _ = new ProfileSaver(config, regs.Need<IProfileService>(), regs.Need<IEngineLifecycle>(), regs.Need<IEventBus>(), serviceInitArgs, LogsService);
    }

    protected override void DoInstallStep1() => regs.Bind(new SavingNotice(
        regs.Need<IFileIOService>(), regs.Need<InGameNotifications>(), regs.Need<ILocalizationService>(), regs.Need<IEngineLifecycle>(),
        regs.Need<IEventBus>()));
}
