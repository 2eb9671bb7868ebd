namespace Core.GameTime;

/// <param name="TotalTime">Seconds since the clock started.</param>
/// <param name="DeltaTime">Seconds of this tick.</param>
public readonly record struct TimeInfo(float TotalTime, float DeltaTime)
{
    public int DeltaTimeMillis => (int)(DeltaTime * 1000);
}
