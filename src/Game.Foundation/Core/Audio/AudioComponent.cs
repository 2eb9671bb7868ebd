namespace Core.Audio;

/// <summary>Lets a template play sounds: it connects its events to these methods.</summary>
public class AudioComponent : Component
{
    IEventBus EventBus => field ??= GlobalRegs.Regs.Need<IEventBus>();

    public void PlaySound(string key) => EventBus.Fire(new AudioGameEvents.PlaySoundByKeyEvent(key, isLooped: false));
    public void PlaySoundLooped(string key) => EventBus.Fire(new AudioGameEvents.PlaySoundByKeyEvent(key, isLooped: true));
    public void StopSound(string key) => EventBus.Fire(new AudioGameEvents.StopSoundByKeyEvent(key));
}
