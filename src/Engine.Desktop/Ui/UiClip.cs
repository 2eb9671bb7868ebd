using System.Numerics;

namespace Engine.Desktop;

/// <summary>Cuts polygons to a rectangle. On the processor this costs no time per pixel, and it also works for turned things.</summary>
static class UiClip
{
    /// <summary>Enough for whatever is left of a quad.</summary>
    public const int MaxVertices = 12;

    public static bool HasAll(Rect clip, ReadOnlySpan<UiVertex> polygon)
    {
        foreach (ref readonly var vertex in polygon)
            if (vertex.Place.X < clip.X || vertex.Place.X > clip.MaxX || vertex.Place.Y < clip.Y || vertex.Place.Y > clip.MaxY) return false;
        return true;
    }

    /// <summary>The result lies in one of the two buffers, each of which has to hold <see cref="MaxVertices"/>.</summary>
    public static ReadOnlySpan<UiVertex> Cut(Rect clip, ReadOnlySpan<UiVertex> polygon, Span<UiVertex> from, Span<UiVertex> to)
    {
        polygon.CopyTo(from);
        int count = polygon.Length;
        for (int side = 0; side < 4; side++)
        {
            count = Cut(from[..count], to, side, clip);
            var swap = from;
            from = to;
            to = swap;
        }
        return from[..count];
    }

    static int Cut(ReadOnlySpan<UiVertex> from, Span<UiVertex> to, int side, Rect clip)
    {
        int count = 0;
        for (int i = 0; i < from.Length; i++)
        {
            ref readonly var a = ref from[i];
            ref readonly var b = ref from[(i + 1) % from.Length];
            float da = Distance(a.Place, side, clip), db = Distance(b.Place, side, clip);
            if (da >= 0) to[count++] = a;
            if (da >= 0 != db >= 0) to[count++] = a.Towards(b, da / (da - db));
        }
        return count;
    }

    static float Distance(Vector2 place, int side, Rect clip) => side switch
    {
        0 => place.X - clip.X,
        1 => clip.MaxX - place.X,
        2 => place.Y - clip.Y,
        _ => clip.MaxY - place.Y,
    };
}
