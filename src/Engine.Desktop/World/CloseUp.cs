using System.Numerics;

namespace Engine.Desktop;

/// <summary>
/// The part of the window in which something moves in front of the kept picture. It is drawn at double size and scaled down again, so that its
/// edges are as smooth as those of everything that rests.
/// </summary>
sealed class CloseUp : IDisposable
{
    const int Pixels = 2;

    /// <summary>More than this share of the window would cost too much.</summary>
    const float Largest = 0.1f;

    /// <summary>Its size changes in steps of so many pixels, because each size needs a new picture.</summary>
    const int Step = 32;

    GpuTarget? _picture;
    Vector2 _window;

    /// <summary>In pixels of the window.</summary>
    public Rect Place { get; private set; }

    /// <summary>The same as a share of the window: left, bottom, width, height.</summary>
    public Vector4 Share => new(Place.X / _window.X, Place.Y / _window.Y, Place.Width / _window.X, Place.Height / _window.Y);

    /// <summary>From the whole window's projection to that of this part.</summary>
    public Matrix4x4 Zoom
    {
        get
        {
            Vector2 scale = _window / Place.Size, middle = Place.Center / _window * 2 - Vector2.One;
            return Matrix4x4.CreateScale(scale.X, scale.Y, 1) * Matrix4x4.CreateTranslation(-middle.X * scale.X, -middle.Y * scale.Y, 0);
        }
    }

    public uint Colour => _picture!.Colour;

    /// <summary>Begins to draw into the part that holds the models and their shadows; false when there is nothing to see, or too much.</summary>
    public bool TryBegin(List<ModelView> models, in Matrix4x4 toScreen, Vector3 light, Vector2 window)
    {
        _window = window;
        Vector2 min = window, max = Vector2.Zero;
        foreach (var model in models)
        {
            var (from, to) = Find(model, toScreen, light);
            if (from.X >= window.X || from.Y >= window.Y || to.X <= 0 || to.Y <= 0) continue;
            (min, max) = (Vector2.Min(min, from), Vector2.Max(max, to));
        }
        (min, max) = (Vector2.Max(min, Vector2.Zero), Vector2.Min(max, window));
        Vector2 size = new(Whole(max.X - min.X), Whole(max.Y - min.Y));
        if (min.X >= max.X || size.X > window.X || size.Y > window.Y || size.X * size.Y > Largest * window.X * window.Y) return false;
        var corner = Vector2.Clamp((min + max - size) / 2, Vector2.Zero, window - size);
        Place = new(MathF.Floor(corner.X), MathF.Floor(corner.Y), size.X, size.Y);
        GpuTarget.Fit(ref _picture, (int)size.X * Pixels, (int)size.Y * Pixels);
        _picture!.BeginEmpty();
        return true;

        // With room for the outermost pixels.
        static float Whole(float length) => MathF.Ceiling((length + 4) / Step) * Step;
    }

    /// <summary>The pixels that the model and its shadow may cover.</summary>
    (Vector2 Min, Vector2 Max) Find(ModelView model, in Matrix4x4 toScreen, Vector3 light)
    {
        var (low, high) = model.WorldBounds!.Value;
        if (RoundShadows.Under(model, light) is { } shadow)
        {
            var reach = new Vector3(shadow.Radius, 0, shadow.Radius);
            (low, high) = (Vector3.Min(low, shadow.Middle - reach), Vector3.Max(high, shadow.Middle + reach));
        }
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int corner = 0; corner < 8; corner++)
        {
            Vector3 place = new((corner & 1) == 0 ? low.X : high.X, (corner & 2) == 0 ? low.Y : high.Y, (corner & 4) == 0 ? low.Z : high.Z);
            var at = Vector4.Transform(place, toScreen);
            // A corner behind the viewer has no place in the window, so the model may cover all of it.
            if (at.W <= 0) return (Vector2.Zero, _window);
            var pixel = (new Vector2(at.X, at.Y) / at.W + Vector2.One) / 2 * _window;
            (min, max) = (Vector2.Min(min, pixel), Vector2.Max(max, pixel));
        }
        return (min, max);
    }

    public void Dispose() => _picture?.Dispose();
}
