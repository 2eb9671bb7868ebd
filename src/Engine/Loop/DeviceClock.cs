namespace Engine;

/// <summary>The device's date and time, or the test's. The game asks its own date-time service, which corrects it.</summary>
public static class DeviceClock
{
    public static DateTime UtcNow => EngineHost.Current.Clock.UtcNow;
    public static DateTime LocalNow => EngineHost.Current.Clock.LocalNow;
}
