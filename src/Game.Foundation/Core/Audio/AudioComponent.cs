using Core.Utilities;

namespace Core.Audio;

/// <summary>Lets a template play sounds: its events are connected to these.</summary>
public class AudioComponent : Component
{
    IEventBus EventBus => field ??= GlobalRegs.Regs.Need<IEventBus>();

    public void PlaySound(string key) => EventBus.Fire(new AudioGameEvents.PlaySoundByKeyEvent(key, isLooped: false));
    public void PlaySoundLooped(string key) => EventBus.Fire(new AudioGameEvents.PlaySoundByKeyEvent(key, isLooped: true));
    public void StopSound(string key) => EventBus.Fire(new AudioGameEvents.StopSoundByKeyEvent(key));
}

public enum SfxPlayModeEnum
{
    None = 0,
    PlayOnEnable = 1,
    PlayOnDisable = 2,
}

/// <summary>Sounds whenever its object appears or vanishes.</summary>
public sealed class SfxPlayComponent(string clipId, SfxPlayModeEnum playMode) : AudioComponent
{
    protected override void OnEnabled()
    {
        if (EnumUtils.HasFlag(playMode, SfxPlayModeEnum.PlayOnEnable)) PlaySound(clipId);
    }

    protected override void OnDisabled()
    {
        if (EnumUtils.HasFlag(playMode, SfxPlayModeEnum.PlayOnDisable)) PlaySound(clipId);
    }
}
