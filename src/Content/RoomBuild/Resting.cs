using System.Numerics;

namespace Content.RoomBuild;

/// <summary>
/// Joins a model with all that stands still once it has come to rest, draws it by itself while it moves, and leaves it out while it lies idle in
/// its pool, far above the world.
/// </summary>
sealed class Resting(ModelView view) : Component
{
    const float RestAfter = 0.3f, WorldTop = 1000;

    Matrix4x4 _place;
    float _restsFor;

    /// <summary>All of this is about to move: leaving what stands still takes a moment.</summary>
    /// <param name="seconds">In which it may also pause.</param>
    public static void WakeAll(SceneObject whole, float seconds = 0)
    {
        var parts = new List<Resting>();
        whole.GetAllInChildren(parts);
        foreach (var part in parts) part.Wake(seconds);
    }

    void Wake(float seconds)
    {
        _restsFor = MathF.Min(_restsFor, -seconds);
        view.IsStill = false;
    }

    protected override void OnUpdate(float delta)
    {
        var place = Transform.ToWorld;
        if (place != _place)
        {
            _place = place;
            Wake(0);
            view.Enabled = place.M42 < WorldTop;
        }
        else if (!view.IsStill)
        {
            _restsFor += delta;
            if (_restsFor > RestAfter) view.IsStill = true;
        }
    }
}
