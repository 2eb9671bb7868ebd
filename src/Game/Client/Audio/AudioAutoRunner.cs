using Core.Audio;
using Core.Input;
using Core.UI.Popups;
using Gameplay.Rewards;

namespace Client.Audio;

/// <summary>The sounds that no feature has to think of.</summary>
public sealed class AudioAutoRunner
{
    readonly IAudioService _audioService;

    public AudioAutoRunner(IAudioService audioService, IEventBus eventBus, IInputService inputService)
    {
        _audioService = audioService;
        eventBus.Subscribe<PopupGameEvents.PopupOpenedEvent>(_ => audioService.PlaySound("ui_window_open"));
        eventBus.Subscribe<RewardEvents.GetRewardEvent>(_ => audioService.PlaySound("reward_get"));
        inputService.InputTick += OnInputTick;
    }

    void OnInputTick(InputData input)
    {
        if (input is { AnyButtonDown: true, IsHoverOverUIElement: false, IsHoverOverCollider: false }) _audioService.PlaySound("empty_tap");
    }
}
