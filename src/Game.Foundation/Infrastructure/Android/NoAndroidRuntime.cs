namespace Infrastructure.Android;

/// <summary>Every other platform.</summary>
public sealed class NoAndroidRuntime : IAndroidRuntime
{
    public string AppIdentifier => throw Missing;

    static PlatformNotSupportedException Missing => new("There is no Android runtime on this platform.");

    public IAndroidObject GetClass(string name) => throw Missing;
    public IAndroidObject GetCurrentActivity() => throw Missing;
}
