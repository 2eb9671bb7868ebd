using Core.Audio;
using Core.Input;
using Core.UI.Popups;
using Gameplay.Rewards;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Debugging.RuntimeDebugs;
using Services.Storage.LocalDatabase;
using Services.Store;

namespace Client.Audio;

public sealed class AudioInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var resources = regs.Need<ILocalResourcesService>();
        var eventBus = regs.Need<IEventBus>();
        var audioService = new AudioService(
            regs.Need<ILocalDatabaseService>(),
            LogsService,
            new DatabaseAudioClipsProvider(regs.Need<IDatabaseService>(), ["audio"], LogsService),
            new StandardAudioHelpersProvider(new AudioHelperFactory(resources.Load<Template>("Audio/AudioHelper"))),
            eventBus,
            resources.Load<AudioSettings>("Audio/AudioSettings") ?? new(),
            serviceInitParams);
        // The events that it listens to keep it alive.
        _ = new AudioAutoRunner(audioService, eventBus, regs.Need<IInputService>());
        regs.Bind<IAudioService>(audioService);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Audio(audioService));
    }
}

/// <summary>Plays the sounds that belong to no single feature.</summary>
public sealed class AudioAutoRunner
{
    readonly IAudioService _audioService;

    public AudioAutoRunner(IAudioService audioService, IEventBus eventBus, IInputService inputService)
    {
        _audioService = audioService;
        eventBus.Subscribe<PopupGameEvents.PopupOpenedEvent>(_ => audioService.PlaySound("ui_window_open"));
        eventBus.Subscribe<RewardEvents.GetRewardEvent>(_ => audioService.PlaySound("reward_get"));
        eventBus.Subscribe<IAPPurchaseGameEvents.IAPPurchaseSucceedEvent>(_ => audioService.PlaySound("purchase"));
        inputService.InputTick += OnInputTick;
    }

    void OnInputTick(InputData input)
    {
        if (input is { AnyButtonDown: true, IsHoverOverUIElement: false, IsHoverOverCollider: false }) _audioService.PlaySound("empty_tap");
    }
}

public sealed class DebugPanelConfigurer_Audio(IAudioService audioService) : DebugPanelConfigurer
{
    const string PATH_AUDIO_MUSIC_FIGHT = "Music: fight_0";
    const string PATH_AUDIO_SOUND_WIN = "Sound: win_0";
    const string PATH_AUDIO_MUTE = "Mute";
    const string PATH_AUDIO_UNMUTE = "Unmute";

    protected override string ROOT => "Audio/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add(PATH_AUDIO_MUSIC_FIGHT, () => audioService.PlayMusic("music_fight"));
        Add(PATH_AUDIO_SOUND_WIN, () => audioService.PlaySound("win_0"));
        Add(PATH_AUDIO_MUTE, audioService.Mute);
        Add(PATH_AUDIO_UNMUTE, audioService.Unmute);

        void Add(string name, Action action) => console.AddAction(ROOT, name, () => name, action);
    }
}
