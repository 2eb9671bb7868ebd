namespace Core.Audio.Clips;

/// <param name="id">Name of the clip.</param>
public sealed class AudioClipRequest(string? id, AudioClipCallback callback)
{
    public string? Id { get; } = id;
    public AudioClipCallback Callback { get; } = callback;

    public void Success(SoundClip clip) => Callback.Success(clip);
}
