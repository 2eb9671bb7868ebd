using System.Numerics;

namespace Client.Gameplay.Ringroll.Field.Items;

/// <summary>The wave that runs through the slots around a heavy landing.</summary>
/// <param name="SlotIndex">Where the token landed.</param>
/// <param name="SlotsCountInWave">How many slots move on each side.</param>
/// <param name="Step">From one moving slot to the next.</param>
/// <param name="DelayBetweenSteps">Seconds.</param>
/// <param name="Direction">In which the slots move.</param>
/// <param name="FirstJumpDuration">Seconds.</param>
/// <param name="MaxAmplitude">How far the nearest slots move.</param>
/// <param name="AmplitudeFunction">The share of it that is left, by the distance from the landing.</param>
/// <param name="CallbackAction">Runs when the last slot has come to rest.</param>
public sealed record SlotWaveAnimationParams(
    int SlotIndex,
    int SlotsCountInWave,
    int Step,
    float DelayBetweenSteps,
    Vector3 Direction,
    float FirstJumpDuration,
    float MaxAmplitude,
    Func<float, float> AmplitudeFunction,
    CallbackAction CallbackAction)
{
    /// <summary>How far a slot moves that lies so many slots away.</summary>
    public Vector3 GetAmplitude(int offsetIndex) => Direction * MaxAmplitude * AmplitudeFunction((float)offsetIndex / SlotsCountInWave);

    public void Done() => CallbackAction.Done();
}
