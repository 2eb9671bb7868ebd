using System.Numerics;

namespace Engine.Desktop;

/// <summary>Makes vertices of what the canvases draw. The shaders do the rest.</summary>
sealed class UiPainter(GlyphAtlas glyphs) : IUiPainter
{
    readonly UiBatch _batch = new();
    Matrix3x2 _toScreen = Matrix3x2.Identity;
    float _alpha = 1, _pixelsPerUnit = 1;
    Rect? _clip;

    // The mask: its texture, its place in the texture, and the transform from the screen to there.
    uint _mask;
    Rect _maskPlace;
    Matrix3x2 _toMask;

    /// <param name="corner">Where the screen's lower left lies in the window.</param>
    public void Draw(IReadOnlyList<Canvas> canvases, Vector2 corner, Vector2 window)
    {
        _mask = 0;
        _batch.Begin(corner, window);
        for (int i = 0; i < canvases.Count; i++) canvases[i].Paint(this);
        _batch.End();
    }

    /// <summary>What was drawn last, once more.</summary>
    public void Repeat() => _batch.Repeat();

    // ---- what can be drawn -----------------------------------------------------------------

    public void Place(Matrix3x2 toScreen, float alpha, Rect? clip)
    {
        (_toScreen, _alpha, _clip) = (toScreen, alpha, clip);
        _pixelsPerUnit = MathF.Sqrt(MathF.Abs(toScreen.GetDeterminant()));
    }

    public void Plate(Rect rect, PlateStyle style, Engine.Color tint)
    {
        if (rect.Width <= 0 || rect.Height <= 0) return;
        Vector2 half = rect.Size / 2, middle = rect.Center;
        float radius = MathF.Min(style.Radius, MathF.Min(half.X, half.Y)), soft = 0.5f / MathF.Max(_pixelsPerUnit, 0.01f);
        uint top = Pack(style.Top * tint), bottom = Pack(style.Bottom * tint), rim = Pack(style.Rim * tint);
        if (style.Shadow > 0)
        {
            const float reach = 26;
            uint shadow = Pack(Engine.Color.Of(0x331230, style.Shadow * tint.A));
            // An opaque plate covers its shadow except at the edge, so only that part is drawn.
            bool isCovered = style.Ring <= 0 && (top & bottom & (style.RimWidth > 0 ? rim : top)) >> 24 == 255;
            Vector2 drop = new(0, style.ShadowDrop), covered = isCovered ? Vector2.Max(half - new Vector2(0.3f * radius + 2 * soft), default) : default;
            Frame(
                UiKind.Shadow, middle - drop, half, reach, new(drop - covered, covered * 2), new(half, radius, reach), new(_pixelsPerUnit, 0),
                shadow, shadow, shadow);
        }
        if (style.Ring > 0)
            Frame(
                UiKind.Ring, middle, half, soft, hole: default, new(half.X, style.Ring, style.Sweep, 0), new(_pixelsPerUnit, 0), top, bottom, rim);
        else
        {
            // Inside the rim and the corners there is only a gradient, which a simpler shader can draw.
            var plain = style.Gloss > 0
                ? default
                : Vector2.Max(half - new Vector2(style.RimWidth + 0.3f * MathF.Max(radius - style.RimWidth, 0) + 2 * soft), default);
            Rect core = new(-plain, plain * 2);
            if (Frame(UiKind.Plate, middle, half, soft, core, new(half, radius, style.RimWidth), new(_pixelsPerUnit, style.Gloss), top, bottom, rim))
            {
                float share = plain.Y / half.Y / 2;
                Wash(new(middle - plain, plain * 2), UiVertex.Mix(top, bottom, 0.5f + share), UiVertex.Mix(top, bottom, 0.5f - share));
            }
        }
    }

    void Wash(Rect place, uint below, uint above)
    {
        Span<UiVertex> vertices = stackalloc UiVertex[4];
        for (int i = 0; i < 4; i++)
            vertices[i] = new()
            {
                Place = Vector2.Transform(new(i is 1 or 2 ? place.MaxX : place.X, i >= 2 ? place.MaxY : place.Y), _toScreen), First = i >= 2 ? above : below,
            };
        Add(UiKind.Plain, 0, vertices);
    }

    public void Picture(Rect rect, Sprite sprite, Engine.Color tint)
    {
        if (sprite.Texture is not uint texture) return;
        uint colour = Pack(tint);
        // Photographs stand upright in their texture.
        Quad(UiKind.Picture, texture, rect.Min, rect.Max, sprite.Place.Min, sprite.Place.Max, default, default, colour, colour, colour);
    }

    public void Mask(Rect rect, Sprite sprite)
    {
        if (sprite.Texture is not uint texture || !Matrix3x2.Invert(_toScreen, out var toElement)) return;
        (_mask, _maskPlace) = (texture, sprite.Place);
        _toMask = toElement * Matrix3x2.CreateTranslation(-rect.Min)
            * Matrix3x2.CreateScale(sprite.Place.Size / rect.Size) * Matrix3x2.CreateTranslation(sprite.Place.Min);
    }

    public void PictureOutsideMask(Rect rect, Sprite sprite, Engine.Color tint)
    {
        if (_mask == 0)
        {
            Picture(rect, sprite, tint);
            return;
        }
        if (sprite.Texture is not uint texture) return;
        uint colour = Pack(tint);
        Span<UiVertex> vertices = stackalloc UiVertex[4];
        for (int i = 0; i < 4; i++)
        {
            var share = new Vector2(i is 1 or 2 ? 1 : 0, i >= 2 ? 1 : 0);
            var place = Vector2.Transform(rect.Min + share * rect.Size, _toScreen);
            vertices[i] = new()
            {
                Place = place, At = sprite.Place.Min + share * sprite.Place.Size, More = Vector2.Transform(place, _toMask),
                Form = new(_maskPlace.X, _maskPlace.Y, _maskPlace.MaxX, _maskPlace.MaxY), First = colour, Second = colour, Third = colour,
            };
        }
        Add(UiKind.Masked, texture, vertices);
    }

    public void Text(TextLayout text, Vector2 topLeft, Engine.Color tint, TextStyle style)
    {
        var drop = new Vector2(0, style.Drop * text.TextSize);
        if (style.Drop > 0) Letters(text, topLeft - drop, style.OutlineColor * new Engine.Color(0.8f, 0.8f, 0.8f), style.Outline, tint.A);
        // Each layer over the whole text: else the outline of one letter would cover its neighbour.
        if (style.Outline > 0) Letters(text, topLeft, style.OutlineColor, style.Outline, tint.A);
        Letters(text, topLeft, tint, 0, 1);
        foreach (var piece in text.Pieces)
        {
            if (piece.Sprite is not { } sprite) continue;
            float size = piece.Advance;
            float middle = piece.Place.Y - Typeface.CapitalMiddle * text.TextSize;
            Picture(new(topLeft + new Vector2(piece.Place.X, middle - size / 2), new(size)), sprite, Engine.Color.White.WithAlpha(tint.A));
        }
    }

    public void Triangles(ReadOnlySpan<(Vector2 Place, Engine.Color Color)> vertices)
    {
        Span<UiVertex> triangle = stackalloc UiVertex[3];
        for (int i = 0; i + 2 < vertices.Length; i += 3)
        {
            for (int k = 0; k < 3; k++)
            {
                uint colour = Pack(vertices[i + k].Color);
                triangle[k] = new() { Place = Vector2.Transform(vertices[i + k].Place, _toScreen), First = colour, Second = colour, Third = colour };
            }
            Add(UiKind.Plain, 0, triangle);
        }
    }

    // ---- vertices --------------------------------------------------------------------------

    void Letters(TextLayout text, Vector2 topLeft, Engine.Color color, float outline, float alpha)
    {
        float size = text.TextSize, edge = 0.5f - outline / GlyphField.Range, steepness = size * _pixelsPerUnit * GlyphField.Range;
        uint plain = Pack(color.WithAlpha(color.A * alpha));
        foreach (var piece in text.Pieces)
        {
            if (piece.Sprite is not null || piece.Letter <= ' ') continue;
            var glyph = glyphs[piece.Letter];
            if (glyph.Line.Width <= 0) continue;
            uint paint = outline > 0 || piece.Color is not { } own ? plain : Pack(own.WithAlpha(own.A * color.A * alpha));
            Vector2 upperLeft = topLeft + piece.Place + new Vector2(glyph.Line.X, -glyph.Line.Y) * size, extent = glyph.Line.Size * size;
            float weight = piece.IsBold ? 0.02f / GlyphField.Range : 0;
            Quad(
                UiKind.Letter, glyphs.Texture, new(upperLeft.X, upperLeft.Y - extent.Y), new(upperLeft.X + extent.X, upperLeft.Y),
                new(glyph.Texture.X, glyph.Texture.MaxY), new(glyph.Texture.MaxX, glyph.Texture.Y), new(edge - weight, 0, 0, 0), new(steepness, 0),
                paint, paint, paint);
        }
    }

    /// <summary>
    /// Draws a form whose shader needs each pixel's place relative to the middle. It leaves out a hole in which something simpler will do: on large
    /// plates that saves most of the time. False when the hole is too small to be worth it, and was filled as well.
    /// </summary>
    /// <param name="hole">Relative to the middle.</param>
    bool Frame(UiKind kind, Vector2 middle, Vector2 half, float margin, Rect hole, Vector4 form, Vector2 more, uint first, uint second, uint third)
    {
        const float worthWhile = 60;
        var outer = half + new Vector2(margin);
        Vector2 min = Vector2.Clamp(hole.Min, -outer, outer), max = Vector2.Clamp(hole.Min + hole.Size, -outer, outer);
        if (MathF.Min(hole.Width, hole.Height) < worthWhile)
        {
            Part(-outer, outer);
            return false;
        }
        Part(-outer, new(outer.X, min.Y));
        Part(new(-outer.X, max.Y), outer);
        Part(new(-outer.X, min.Y), new(min.X, max.Y));
        Part(new(max.X, min.Y), new(outer.X, max.Y));
        return true;

        void Part(Vector2 from, Vector2 to) => Quad(kind, 0, middle + from, middle + to, from, to, form, more, first, second, third);
    }

    void Quad(
        UiKind kind, uint texture, Vector2 min, Vector2 max, Vector2 atMin, Vector2 atMax, Vector4 form, Vector2 more, uint first, uint second, uint third)
    {
        Span<UiVertex> vertices = stackalloc UiVertex[4];
        for (int i = 0; i < 4; i++)
        {
            bool right = i is 1 or 2, up = i >= 2;
            vertices[i] = new()
            {
                Place = Vector2.Transform(new(right ? max.X : min.X, up ? max.Y : min.Y), _toScreen),
                At = new(right ? atMax.X : atMin.X, up ? atMax.Y : atMin.Y), Form = form, More = more, First = first, Second = second, Third = third,
            };
        }
        Add(kind, texture, vertices);
    }

    /// <summary>Takes a polygon, cut to the clip rectangle where it reaches over it.</summary>
    void Add(UiKind kind, uint texture, ReadOnlySpan<UiVertex> polygon)
    {
        uint mask = kind == UiKind.Masked ? _mask : 0;
        if (_clip is not { } clip || UiClip.HasAll(clip, polygon))
        {
            _batch.Add(kind, texture, mask, polygon);
            return;
        }
        Span<UiVertex> room = stackalloc UiVertex[UiClip.MaxVertices], more = stackalloc UiVertex[UiClip.MaxVertices];
        _batch.Add(kind, texture, mask, UiClip.Cut(clip, polygon, room, more));
    }

    uint Pack(Engine.Color color)
    {
        float alpha = Math.Clamp(color.A * _alpha, 0, 1);
        return Byte(color.R * alpha) | Byte(color.G * alpha) << 8 | Byte(color.B * alpha) << 16 | Byte(alpha) << 24;

        static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
    }
}
