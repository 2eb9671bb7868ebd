using Core.Utilities;
using Services.Storage.LocalDatabase;

namespace Core.Audio;

/// <summary>Who mutes a channel, kept on this device.</summary>
public sealed class AudioStateHandler(ILocalDatabaseService? localDatabase, string key)
{
    public AudioStateSetByEnum State { get; private set; } = (AudioStateSetByEnum)(localDatabase?.GetInt(key, 0) ?? (int)AudioStateSetByEnum.None);

    public bool IsOn => State == 0;

    public void SetMutedBy(bool isMuted, AudioStateSetByEnum source)
    {
        if (isMuted) MuteBy(source);
        else UnmuteBy(source);
        localDatabase?.SetInt(key, (int)State);
        localDatabase?.Save();
    }

    public bool IsMutedBy(AudioStateSetByEnum source) => EnumUtils.HasFlag(State, source);

    // For this run only.
    public void MuteBy(AudioStateSetByEnum source) => State = EnumUtils.AddFlag(State, source);
    public void UnmuteBy(AudioStateSetByEnum source) => State = EnumUtils.RemoveFlag(State, source);
}
