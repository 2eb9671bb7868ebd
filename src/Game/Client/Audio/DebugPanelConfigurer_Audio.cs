using Core.Audio;
using Services.Debugging.RuntimeDebugs;

namespace Client.Audio;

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
