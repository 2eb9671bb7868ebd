using System.Numerics;
using Engine;

namespace Players;

/// <summary>Looks at what the canvases show now, and complains of writing that leaves the screen, lies over other writing, or is half covered.</summary>
public sealed class SeenScreen : IUiPainter
{
    /// <summary>Letters fill the middle of their line, not all of its height.</summary>
    const float LetterHeight = 0.62f;

    readonly List<Writing> _writings = [];
    readonly List<string> _complaints = [];
    Matrix3x2 _toScreen;
    Rect _clip;
    float _alpha;

    /// <summary>What is wrong with the picture, in words.</summary>
    public static IReadOnlyList<string> Complaints(Scene scene)
    {
        var seen = new SeenScreen();
        var canvases = scene.Objects.Select(thing => thing.Get<Canvas>()).Where(canvas => canvas is { IsActiveAndEnabled: true });
        foreach (var canvas in canvases.OrderBy(canvas => canvas!.SortingOrder)) canvas!.Paint(seen);
        foreach (var writing in seen._writings)
            if (Share(writing.Place, writing.Room) < 0.99f) seen._complaints.Add($"\"{writing.Text}\" leaves the screen");
        return seen._complaints;
    }

    public void Place(Matrix3x2 toScreen, float alpha, Rect? clip) => (_toScreen, _alpha, _clip) = (toScreen, alpha, clip ?? new(Vector2.Zero, Screen.Size));

    public void Plate(Rect rect, PlateStyle style, Color tint)
    {
        float darkness = style.Top.A * tint.A * _alpha;
        var place = ToScreen(rect);
        // Behind a shade lies what is out of use for now: windows may cut it.
        if (darkness > 0.2f && Share(new(Vector2.Zero, Screen.Size), place) > 0.99f) _writings.Clear();
        else if (style.Ring <= 0 && darkness > 0.9f) Cover(place);
    }

    public void Picture(Rect rect, Sprite sprite, Color tint) { }
    public void Mask(Rect rect, Sprite sprite) { }
    public void PictureOutsideMask(Rect rect, Sprite sprite, Color tint) { }
    public void Triangles(ReadOnlySpan<(Vector2 Place, Color Color)> corners) { }

    public void Text(TextLayout text, Vector2 topLeft, Color tint, TextStyle style)
    {
        if (_alpha * tint.A < 0.5f || text.Size.X <= 0) return;
        float spare = text.TextSize * (1 - LetterHeight) / 2;
        var place = ToScreen(new(topLeft.X, topLeft.Y - text.Size.Y + spare, text.Size.X, text.Size.Y - 2 * spare));
        // What is shrunk away can't be seen.
        if (place.Size.X < 1) return;
        // A list shows as much of its rows as there is room.
        if (Share(place, _clip) < 0.99f && _clip.Size != Screen.Size) return;
        var writing = new Writing(string.Concat(text.Pieces.ToArray().Select(piece => piece.Sprite is null ? $"{piece.Letter}" : "*")), place, _clip);
        foreach (var other in _writings)
            if (Share(other.Place, place) > 0.02f) _complaints.Add($"\"{writing.Text}\" lies over \"{other.Text}\"");
        _writings.Add(writing);
    }

    void Cover(Rect place)
    {
        for (int i = _writings.Count - 1; i >= 0; i--)
        {
            float share = Share(_writings[i].Place, place);
            if (share > 0.95f) _writings.RemoveAt(i);
            else if (share > 0.05f) _complaints.Add($"\"{_writings[i].Text}\" is partly covered");
        }
    }

    Rect ToScreen(Rect rect)
    {
        Vector2 a = Vector2.Transform(rect.Min, _toScreen), b = Vector2.Transform(rect.Max, _toScreen);
        return new(Vector2.Min(a, b), Vector2.Abs(b - a));
    }

    /// <summary>How much of a rectangle lies within another one.</summary>
    static float Share(Rect rect, Rect other)
    {
        var common = Vector2.Min(rect.Max, other.Max) - Vector2.Max(rect.Min, other.Min);
        return common.X <= 0 || common.Y <= 0 ? 0 : common.X * common.Y / (rect.Width * rect.Height);
    }

    /// <param name="Room">Where it can be seen: on the screen, or in the area that clips it.</param>
    readonly record struct Writing(string Text, Rect Place, Rect Room);
}
