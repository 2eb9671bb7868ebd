using System.Numerics;

namespace Content.RoomBuild;

/// <summary>
/// Adds a model to the mesh of all still models once it has come to rest, has it drawn separately while it moves, and hides it while it lies in its
/// pool, far above the world.
/// </summary>
sealed class Resting(ModelView view) : Component
{
    const float RestAfter = 0.3f, WorldTop = 1000;

    Matrix4x4 _place;
    float _restsFor;

    /// <summary>Makes a thing without a round shadow: until it rests, such a shadow would darken what it stands on.</summary>
    public static SceneObject Make(string name, Model model, bool flickers = false)
    {
        var view = new ModelView { Model = model, ShadowRadius = 0, Flickers = flickers };
        return new SceneObject(name).With(view, new Resting(view));
    }

    /// <summary>To be called before all of this moves, as it takes a moment to leave the mesh of still models.</summary>
    /// <param name="seconds">How long the parts may also pause without being added to that mesh again.</param>
    public static void WakeAll(SceneObject whole, float seconds = 0)
    {
        var parts = new List<Resting>();
        whole.GetAllInChildren(parts);
        foreach (var part in parts) part.Tremble(seconds);
    }

    void Tremble(float seconds)
    {
        _restsFor = MathF.Min(_restsFor, -seconds);
        view.Tremble();
    }

    protected override void OnUpdate(float delta)
    {
        var place = Transform.ToWorld;
        if (place != _place)
        {
            _place = place;
            _restsFor = MathF.Min(_restsFor, 0);
            view.IsStill = false;
            view.Enabled = place.M42 < WorldTop;
        }
        else if (!view.IsStill)
        {
            _restsFor += delta + EngineHost.Current.MotionLead;
            if (_restsFor > RestAfter) view.IsStill = true;
        }
    }
}
