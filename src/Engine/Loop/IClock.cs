namespace Engine;

/// <summary>Where time comes from: the device, or a test that steps it by hand.</summary>
public interface IClock
{
    /// <summary>Seconds since the program started; never runs backwards.</summary>
    double Seconds { get; }

    DateTime UtcNow { get; }
    DateTime LocalNow { get; }
}
