using System.Numerics;

namespace Engine;

/// <summary>Shows a model where its object stands.</summary>
public sealed class ModelView : Component
{
    Model? _model;
    Color _tint = Color.White;
    bool _isStill;

    public Model? Model
    {
        get => _model;
        set
        {
            if (_model == value) return;
            _model = value;
            MarkStillChanged();
        }
    }

    /// <summary>Multiplied with the model's own colours.</summary>
    public Color Tint
    {
        get => _tint;
        set
        {
            if (_tint == value) return;
            _tint = value;
            MarkStillChanged();
        }
    }

    /// <summary>
    /// For models that don't move: they are joined into one mesh and throw the sun's long shadow. To move one, switch this off first; that is
    /// expensive. All others are drawn one by one, with a round shadow below them.
    /// </summary>
    public bool IsStill
    {
        get => _isStill;
        set
        {
            if (_isStill == value) return;
            _isStill = value;
            if (value) KeptPlace = null;
            EngineHost.Current.World.StillVersion++;
        }
    }

    /// <summary>
    /// For a thing that stood still and only trembles for a moment: where it stood. It throws its long shadow from there, and keeps the light of that place.
    /// Ends when it stands still again.
    /// </summary>
    public Matrix4x4? KeptPlace { get; private set; }

    /// <summary>Switches off <see cref="IsStill"/>, but keeps the shadow.</summary>
    public void Tremble()
    {
        if (!_isStill) return;
        KeptPlace = Transform.ToWorld;
        IsStill = false;
    }

    /// <summary>Its glowing parts are lamps or flames, which flicker a little. Works only together with <see cref="IsStill"/>.</summary>
    public bool Flickers { get; init; }

    /// <summary>Radius of the round shadow under a thing that moves; 0 for none, null for one that fits the model.</summary>
    public float? ShadowRadius { get; set; }

    /// <summary>Height of the ground that catches the round shadow.</summary>
    public float GroundHeight { get; set; }

    /// <summary>The upright box in the world that encloses the model, or null without one.</summary>
    public (Vector3 Min, Vector3 Max)? WorldBounds
    {
        get
        {
            if (_model is null) return null;
            var (low, high) = _model.Bounds;
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            for (int corner = 0; corner < 8; corner++)
            {
                var place = Transform.ToWorldPoint(new(
                    (corner & 1) == 0 ? low.X : high.X, (corner & 2) == 0 ? low.Y : high.Y, (corner & 4) == 0 ? low.Z : high.Z));
                (min, max) = (Vector3.Min(min, place), Vector3.Max(max, place));
            }
            return (min, max);
        }
    }

    void MarkStillChanged()
    {
        if (_isStill && IsActiveAndEnabled) EngineHost.Current.World.StillVersion++;
    }

    protected override void OnEnabled()
    {
        EngineHost.Current.World.ModelList.Add(this);
        MarkStillChanged();
    }

    protected override void OnDisabled()
    {
        EngineHost.Current.World.ModelList.Remove(this);
        if (_isStill || KeptPlace is not null) EngineHost.Current.World.StillVersion++;
        KeptPlace = null;
    }
}
