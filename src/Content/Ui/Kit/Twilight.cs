using Core.UI.Visibility;

namespace Content.Ui.Kit;

/// <summary>A little darkness over the world along an edge of the screen: white writing on it can be read in every room.</summary>
public static class Twilight
{
    public static SceneObject Above(float height = 300, float depth = 0.34f) => Make(1, height, depth, 0);
    public static SceneObject Below(float height = 520, float depth = 0.4f) => Make(0, height, 0, depth);

    /// <summary>Lets the darkness come and go gently with the counters and buttons in front of it.</summary>
    public static SceneObject Behind(VisibilityComponent counters, params ReadOnlySpan<SceneObject?> shades)
    {
        var group = new CanvasGroup { Alpha = 0 };
        Tween? fading = null;
        counters.BeforeShow.AddListener(() => Fade(1));
        counters.BeforeHide.AddListener(() => Fade(0));
        return SceneObject.Ui("shades").With(group).Holding(shades).Filling();

        void Fade(float alpha)
        {
            fading?.Kill();
            fading = group.FadeTo(alpha, 0.3f);
        }
    }

    static SceneObject Make(float edge, float height, float above, float below)
    {
        var shade = SceneObject.Ui("twilight").With(new Panel { Style = Plates.Wash(0x3A1836, 0x3A1836, above, below), GoesBeyondScreen = true });
        var place = shade.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, edge), new(1, edge), new(0.5f, edge));
        place.SizeDelta = new(0, height);
        return shade;
    }
}
