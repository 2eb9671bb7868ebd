using Core.Audio;
using Core.Audio.Clips;
using Core.Audio.Presets;
using Core.Audio.Sources;
using Core.Input;
using Services.Database.DbContext;
using Services.Database.LocalResources;
using Services.Debugging.RuntimeDebugs;
using Services.Storage.LocalDatabase;

namespace Client.Audio;

public sealed class AudioInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var resources = regs.Resolve<ILocalResourcesService>()!;
        var eventBus = regs.Resolve<IEventBus>()!;
        var audioService = new AudioService(
            regs.Resolve<ILocalDatabaseService>()!,
            LogsService,
            new DatabaseAudioClipsProvider(regs.Resolve<IDatabaseService>()!, ["audio"], LogsService),
            new StandardAudioHelpersProvider(new AudioHelperFactory(resources.Load<Template>("Audio/AudioHelper"))),
            eventBus,
            resources.Load<AudioSettings>("Audio/AudioSettings") ?? new(),
            serviceInitParams);
        // Lives on by what it listens to.
        _ = new AudioAutoRunner(audioService, eventBus, regs.Resolve<IInputService>()!);
        regs.Bind<IAudioService>(audioService);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Audio(audioService));
    }
}
