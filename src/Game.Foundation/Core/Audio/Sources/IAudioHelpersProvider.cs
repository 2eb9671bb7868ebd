namespace Core.Audio.Sources;

/// <summary>What a helper is wanted for; so far they are all alike.</summary>
public readonly record struct AudioHelperInfo;

public interface IAudioHelpersProvider
{
    /// <inheritdoc cref="IAudioHelperFactory.GetHelper"/>
    IAudioHelper? GetHelper(AudioHelperInfo info);
}

public sealed class StandardAudioHelpersProvider(IAudioHelperFactory factory) : IAudioHelpersProvider
{
    public IAudioHelper? GetHelper(AudioHelperInfo info) => factory.GetHelper();
}
