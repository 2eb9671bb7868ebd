namespace Infrastructure.Attribution;

// The outside libraries that tell the makers which advertisement has brought a player. Bound before the start-up where there are some.

public interface ITenjinSdk
{
    void Connect(string sdkKey);
}

public interface IKochavaSdk
{
    void Start(string appGuid);
}

/// <summary>Stands in where there is no library: nobody is told anything.</summary>
public sealed class NoAttribution : ITenjinSdk, IKochavaSdk
{
    public void Connect(string sdkKey) { }
    public void Start(string appGuid) { }
}
