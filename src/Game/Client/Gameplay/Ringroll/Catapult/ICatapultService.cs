namespace Client.Gameplay.Ringroll.Catapult;

public interface ICatapultService
{
    /// <summary>The time until the landing, as the player reads it.</summary>
    event Action<string>? FlyTimeElapsed;

    /// <summary>The token is in the air, and has not been called back.</summary>
    bool IsFlying { get; }

    event Action? IsFlyingChanged;

    /// <summary>Lets the token land now. Does nothing unless it flies.</summary>
    void SkipFlyTime();

    /// <param name="elapsed">Seconds that are left.</param>
    /// <param name="totalTime">Seconds of the whole flight.</param>
    void SetTimeElapsed(float elapsed, float totalTime);
}
