namespace Core.Audio.Sources;

public interface IAudioHelperFactory
{
    /// <summary>Null when there is no template, or it makes none.</summary>
    IAudioHelper? GetHelper();
}

public sealed class AudioHelperFactory(Template? template) : IAudioHelperFactory
{
    public IAudioHelper? GetHelper() => template?.Make().Get<IAudioHelper>();
}
