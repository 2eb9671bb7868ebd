namespace Content.Ui.Kit;

/// <summary>The band with a window's title; its ends are folded back.</summary>
public static class Ribbon
{
    public const float Height = 138;

    /// <summary>On the upper rim of a window.</summary>
    public static SceneObject On(float windowWidth, SceneObject title, Tone tone) => Make(title, windowWidth - 240, tone).Put(0.5f, 1, 0, -10);

    public static SceneObject Make(SceneObject title, float width, Tone tone)
    {
        var end = new PlateStyle
        {
            Radius = 20, Top = Color.Of(tone.Base), Bottom = Color.Of(tone.Edge), Rim = Color.Of(tone.Edge), RimWidth = 4, Shadow = 0.3f,
        };
        var band = Plates.Lit(tone, 34, 0.8f) with { Rim = Color.Of(Palette.Mix(tone.Light, Palette.White, 0.5f)), RimWidth = 6, Shadow = 0.3f };
        return SceneObject.Ui("ribbon").Holding(
            SceneObject.Ui("left").With(new Panel { Style = end }).At(0, 0.5f, 12, -34, 80, 112),
            SceneObject.Ui("right").With(new Panel { Style = end }).At(1, 0.5f, -12, -34, 80, 112),
            SceneObject.Ui("folds").With(new Folds { Color = Color.Of(Palette.Mix(tone.Edge, 0x000000, 0.35f)) }).Filling(),
            SceneObject.Ui("band").With(new Panel { Style = band }).Holding(title.Filling(36, 0, 36)).Filling()).Sized(width, Height);
    }

    /// <summary>The shaded cloth between the band and its ends.</summary>
    sealed class Folds : Graphic
    {
        protected override void Paint(IUiPainter painter)
        {
            var rect = RectTransform!.Rect;
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                float edge = side * (rect.Width / 2 - 2), fold = side * (rect.Width / 2 - 52), top = rect.Y + 4;
                painter.Triangles([(new(fold, top), Color), (new(edge, top), Color), (new(edge, top - 26), Color)]);
            }
        }
    }
}
