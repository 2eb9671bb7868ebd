using System.Numerics;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>One throw of all dice.</summary>
/// <param name="Duration">Seconds that each die takes.</param>
/// <param name="DelayBetweenDices">Seconds from the start of one die to that of the next.</param>
/// <param name="Numbers">What each die shows in the end.</param>
/// <param name="FocusCoords">Where to throw them, relative to the board; its middle when not given.</param>
/// <param name="OnFinished">Runs when the last die has come to rest.</param>
public sealed record DicesAnimationParams(
    float Duration, float DelayBetweenDices, IReadOnlyList<int> Numbers, Func<Vector3>? FocusCoords = null, Action? OnFinished = null)
{
    public Vector3 GetFocusCoords() => FocusCoords?.Invoke() ?? Vector3.Zero;
    public void Finish() => OnFinished?.Invoke();
}
