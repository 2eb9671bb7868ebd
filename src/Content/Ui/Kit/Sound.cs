using Core.Audio;
using Core.Events;

namespace Content.Ui.Kit;

public static class Sound
{
    /// <summary>Plays a sound by its key, if the game can be heard.</summary>
    public static void Play(string key) => EventBus.Instance.Fire(new AudioGameEvents.PlaySoundByKeyEvent(key, isLooped: false));

    /// <summary>For the events of views: <c>view.BeforeShowEvent.AddListener(Sound.Of("ui_window_open"))</c>.</summary>
    public static Action Of(string key) => () => Play(key);
}
