using System.Numerics;

namespace Engine;

/// <summary>Notices that the game has been left to itself: nobody touches anything, and the camera stands still.</summary>
sealed class Watchfulness(IClock clock)
{
    /// <summary>Seconds: longer than anything in the game that the player watches without touching it.</summary>
    const double Patience = 45;

    double _lastEvent = clock.Seconds;
    Matrix4x4 _view;

    public bool IsLeftAlone { get; private set; }

    public void Look(PlayerInput input, Camera? camera)
    {
        var view = camera?.View ?? default;
        if (input.IsUsed || view != _view) _lastEvent = clock.Seconds;
        _view = view;
        IsLeftAlone = clock.Seconds - _lastEvent > Patience;
    }
}
