using Services.Database.DbContext;

namespace Core.Audio;

public interface IAudioClipsProvider : IAsyncInitializer
{
    /// <summary>If the clips are already loaded, the callback runs inside this call.</summary>
    void GetAudioClip(AudioClipRequest request);

    /// <summary>Forgets all clips; the next request loads them anew.</summary>
    void Reset();
}

/// <summary>Loads every clip that has all of these labels in one go, and caches them by name.</summary>
public sealed class DatabaseAudioClipsProvider(IDatabaseService database, string[] labels, ILogsService logsService) : IAudioClipsProvider
{
    Dictionary<string, SoundClip> _cachedClips = [];
    Task? _loading;

    public Task InitAsync() => PreloadAsync();

    public void GetAudioClip(AudioClipRequest request)
    {
        if (_loading is { IsCompletedSuccessfully: true }) Answer(request);
        else AnswerLaterAsync(request).Forget();
    }

    /// <summary>Calls back when the clips are loaded.</summary>
    public async Task Preload(Action? callback)
    {
        await PreloadAsync();
        callback?.Invoke();
    }

    public void Reset()
    {
        _cachedClips = [];
        _loading = null;
    }

    async Task AnswerLaterAsync(AudioClipRequest request)
    {
        await PreloadAsync();
        Answer(request);
    }

    void Answer(AudioClipRequest request)
    {
        if (string.IsNullOrEmpty(request.Id)) return;
        if (_cachedClips.TryGetValue(request.Id, out var clip)) request.Success(clip);
        else logsService.Error($"[{request.Id} have not been found]");
    }

    /// <summary>Requests that come during the load all wait for it. After a failed load, the next request tries again.</summary>
    Task PreloadAsync() => _loading is null or { IsFaulted: true } or { IsCanceled: true } ? _loading = LoadAsync(_cachedClips) : _loading;

    async Task LoadAsync(Dictionary<string, SoundClip> clips)
    {
        foreach (var handle in await database.LoadAssetsMultilabelTask<SoundClip>(labels, MergeMode.Intersection))
        {
            var clip = handle.Result;
            clips[clip.Name] = clip;
            EngineHost.Current.Platform.Speakers.Prepare(clip);
        }
    }
}

/// <param name="id">Name of the clip.</param>
public sealed class AudioClipRequest(string? id, AudioClipCallback callback)
{
    public string? Id { get; } = id;
    public AudioClipCallback Callback { get; } = callback;

    public void Success(SoundClip clip) => Callback.Success(clip);
}
