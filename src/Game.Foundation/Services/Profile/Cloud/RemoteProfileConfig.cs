namespace Services.Profile.Cloud;

public enum RemoteProfileProjectConfigKeyEnum { RemoteProfileConfig = 0 }

public sealed class RemoteProfileConfig(bool isRemoteSaveOn, bool isRemoteLoadOn)
{
    public RemoteProfileConfig() : this(true, true) { }

    public bool IsRemoteSaveOn { get; } = isRemoteSaveOn;
    public bool IsRemoteLoadOn { get; } = isRemoteLoadOn;
}

public static class RemoteProfileConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(RemoteProfileProjectConfigKeyEnum.RemoteProfileConfig)] = new RemoteProfileConfig(),
    };
}
