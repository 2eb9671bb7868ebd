using System.Numerics;

namespace Content.Ringroll;

/// <summary>Marks with dust where a die lay before it was picked up.</summary>
sealed class LeavesDust(Transform die, Particles dust) : Component
{
    /// <summary>Dice that must not be seen are put above this height.</summary>
    const float OutOfSight = 50;

    Vector3 _place = new(0, OutOfSight, 0);

    public void Play()
    {
        if (_place.Y >= OutOfSight) return;
        Transform.Position = _place;
        dust.Play();
    }

    protected override void OnLateUpdate(float delta) => _place = die.Position;
}
