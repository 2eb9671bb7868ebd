using System.Numerics;
using Content.Models;

namespace Content.Ringroll;

/// <summary>
/// While a figure is too high to be seen, its shadow wanders over the board: small and pale at first, larger the longer the flight lasts. Before the landing it
/// hurries back to where the figure comes down.
/// </summary>
/// <param name="flyer">What is thrown up; its height is read from it.</param>
sealed class FlightShadow(Transform flyer) : Component
{
    const float Radius = 1.2f, Highest = 2, Lowest = 0.05f, SecondsToHalf = 7, RoundsPerSecond = 0.14f, Width = 2.4f, Depth = 1.8f;

    readonly SceneObject _mote = new SceneObject("mote").With(new ModelView
    {
        // Too small to be seen itself.
        Model = Forms.Ball(0.004f).Paint(Palette.Night, 0).ToModel(), ShadowRadius = Radius, GroundHeight = TokenLooks.SlotHeight,
    });

    float _time;

    protected override void OnEnabled()
    {
        SceneObject.Holding(_mote);
        _mote.SetActive(false);
    }

    protected override void OnLateUpdate(float delta)
    {
        // The figure's container moves around the board, below a parent whose origin is the middle of the board.
        float away = Math.Clamp(flyer.LocalPosition.Y / TokenLooks.OutOfSight, 0, 1);
        _mote.SetActive(away > 0.05f);
        if (!_mote.ActiveSelf)
        {
            _time = 0;
            return;
        }
        _time += delta;
        float angle = _time * RoundsPerSecond * MathF.Tau, height = Lowest + (Highest - Lowest) * MathF.Pow(0.5f, _time / SecondsToHalf);
        var wandering = new Vector3(MathF.Cos(angle) * Width, 0, MathF.Sin(angle * 1.5f) * Depth);
        var board = Transform.Parent!.Parent is { } ring ? ring.ToWorldPoint(wandering) : wandering;
        _mote.Transform.Position = Vector3.Lerp(Transform.Position, board, away) with { Y = TokenLooks.SlotHeight + height };
    }
}
