namespace Infrastructure.Attribution;

// The outside libraries that tell the developers which advertisement has brought a player. Bound before the start-up, if there are any.

public interface ITenjinSdk
{
    void Connect(string sdkKey);
}

public interface IKochavaSdk
{
    void Start(string appGuid);
}

/// <summary>Used when there is no library: ignores everything.</summary>
public sealed class NoAttribution : ITenjinSdk, IKochavaSdk
{
    public void Connect(string sdkKey) { }
    public void Start(string appGuid) { }
}
