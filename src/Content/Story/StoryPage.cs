using System.Numerics;
using Content.Ui.Kit;

namespace Content.Story;

/// <summary>A page of a comic that fills up, one panel after the other, in rows of one or two.</summary>
public static class StoryPage
{
    internal const uint Paper = 0xFFF1D8;

    const float Gap = 62, Aside = 40, Side = 40, Above = 196, Below = 150;

    /// <summary>Where a picture is going to be.</summary>
    static readonly PlateStyle Empty = new() { Radius = 58, Top = Color.Of(0xF6E0BF), Bottom = Color.Of(0xF9E7CB), Rim = Color.Of(0xEFD2A8), RimWidth = 5 };

    public static SceneObject Make(string titleKey, params ReadOnlySpan<StoryPanel> panels)
    {
        StoryPictures.Take();
        var page = SceneObject.Ui("page").Filling(Side, Below, Side, Above);
        var slides = new SceneObject[panels.Length];
        float all = 0, above = 0, left = 0;
        foreach (var panel in panels) all += panel.Height * panel.Width;
        for (int i = 0; i < panels.Length; i++)
        {
            var panel = panels[i];
            Vector2 min = new(left, 1 - (above + panel.Height) / all), max = new(left + panel.Width, 1 - above / all);
            page.Holding(Between(SceneObject.Ui("empty").With(new Panel { Style = Empty }), min, max));
            float usualHeight = (Canvas.Reference.Y - Above - Below) * panel.Height / all - Gap;
            slides[i] = Between(panel.Make(usualHeight), min, max);
            slides[i].SetActive(false);
            (left, above) = max.X < 1 ? (max.X, above) : (0, above + panel.Height);
        }
        return SceneObject.Ui("story").Filling().Holding(
            SceneObject.Ui("paper").With(new Panel { Style = Plates.Wash(Paper, Paper), GoesBeyondScreen = true }).Filling(),
            SceneObject.Ui("dots").With(new Dots { Color = Color.Of(0xD89A50) }).Filling(),
            Title(titleKey), Pictures.Of("star").At(0.5f, 1, 0, -38, 50, 50),
            // In a wide window, figures come in over all of the paper.
            SceneObject.Ui("pictures").With(new ClipArea { GoesBeyondScreen = true }).Filling().Holding(page.Holding(slides)));
    }

    /// <summary>In the middle, clear of the popup's button in the upper right corner.</summary>
    static SceneObject Title(string key)
    {
        var title = Texts.Fixed(key, Texts.Ink(64));
        var place = title.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.AnchoredPosition, place.SizeDelta) = (new(0, 1), new(1, 1), new(0, -100), new(-440, 84));
        return title;
    }

    static SceneObject Between(SceneObject part, Vector2 min, Vector2 max)
    {
        var place = part.RectTransform!;
        (place.AnchorMin, place.AnchorMax) = (min, max);
        (place.OffsetMin, place.OffsetMax) = (new(min.X > 0 ? Aside / 2 : 0, Gap / 2), new(max.X < 1 ? -Aside / 2 : 0, -Gap / 2));
        return part;
    }
}
