using Client.Gameplay;
using Core.Audio;
using Services.Configuration;

namespace Client.Audio;

/// <summary>Gives each game mode its music. Modes with the same track share it without a break.</summary>
public sealed class AudioRunner
{
    readonly IAudioService _audioService;
    readonly IConfigProxy<AudioRunnerConfig> _config;

    public AudioRunner(IGameplayActivity gameplay, IAudioService audioService, IConfigProxy<AudioRunnerConfig> config)
    {
        (_audioService, _config) = (audioService, config);
        var modes = gameplay.GameplayStateMachine!;
        modes.StateChanged += change => PlayFor(change.NewStateType);
        PlayFor(modes.CurrentState);
    }

    void PlayFor(GameplayStateEnum mode) =>
        _audioService.PlayMusic(mode == GameplayStateEnum.Merge2 ? _config.Config.Merge2MusicId : _config.Config.GameplayMusicId);
}

/// <summary>The hub's first step: music begins while the loading picture still stands.</summary>
public sealed class AudioRunnerInitializer(IGameplayActivity gameplay, IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(AudioConsts.PROJECT_CONFIGS);
        // The events that it listens to keep it alive.
        _ = new AudioRunner(
            gameplay, regs.Need<IAudioService>(), regs.Config<AudioRunnerConfig>(AudioConfigKeyEnum.AudioRunnerConfig));
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
