using System.Numerics;
using Engine;
using Features.Tutorials;

namespace Players;

/// <summary>Looks at a lesson that points at something, and complains when that can't be seen in full.</summary>
public static class SeenLesson
{
    /// <summary>The outline of the hand, as shares of its picture.</summary>
    static readonly Vector2[] Hand =
    [
        new(0.17f, 0.98f), new(0.12f, 0.45f), new(0.25f, 0.26f), new(0.46f, 0.05f), new(0.89f, 0.24f), new(0.78f, 0.65f), new(0.62f, 0.69f),
        new(0.28f, 0.92f),
    ];

    public static IEnumerable<string> Complaints(TestHost host, TutorialIdEnum lesson)
    {
        SceneObject area = host.Element("focus area")!, words = host.Element("bubble")!.Find("plate")!;
        Rect hole = Place(area), plate = Place(words), screen = new(Vector2.Zero, Screen.Size);
        foreach (var part in (SceneObject[])[area.Find("ring")!, area.Find("echo")!, words])
            if (!Contains(screen, Place(part))) yield return $"the {part.Name} leaves the screen";
        if (Overlap(hole, plate)) yield return "the words lie over it";
        if (host.Element("hand")?.RectTransform is { } hand)
            foreach (var part in Hand)
            {
                var seen = Vector3.Transform(new(hand.Rect.Min + part * hand.Rect.Size, 0), hand.ToWorld);
                var pixel = new Vector2(seen.X, seen.Y);
                if (!Grow(screen, 1).Contains(pixel)) yield return "the hand leaves the screen";
                if (Grow(hole, -1).Contains(pixel)) yield return "the hand lies over it";
                if (plate.Contains(pixel)) yield return "the hand lies over the words";
            }

        var target = host.Scene.Objects.Select(static thing => thing.Get<TutorialFocusTargetView>())
            .Last(view => view is { IsVisible: true } && (int)view.FocusTargetId == (int)lesson)!.GetTargetInfo().Target;
        // "whole" only marks what is left bright. What has to be seen is its parent.
        if (target.SceneObject.Name == "whole") target = target.Parent!;
        var pictures = new List<Image>();
        target.SceneObject.GetAllInChildren(pictures);
        foreach (var picture in pictures.Where(IsSeen))
        {
            var place = Place(picture.SceneObject);
            // Pictures have a margin.
            if (!Contains(hole, Grow(place, -0.12f * place.Width))) yield return $"{picture.Sprite?.Name} is cut";
        }
    }

    static Rect Place(SceneObject element) => element.RectTransform!.ScreenRect;
    static Rect Grow(Rect rect, float by) => new(rect.Min - new Vector2(by), rect.Size + new Vector2(2 * by));
    static bool Contains(Rect outer, Rect inner) => Grow(outer, 1).Contains(inner.Min) && Grow(outer, 1).Contains(inner.Max);
    static bool Overlap(Rect a, Rect b) => a.X < b.MaxX && b.X < a.MaxX && a.Y < b.MaxY && b.Y < a.MaxY;

    static bool IsSeen(Image picture)
    {
        for (var place = picture.Transform; place is not null; place = place.Parent)
            if (place.SceneObject.Get<CanvasGroup>()?.Alpha < 0.5f) return false;
        return picture.IsActiveAndEnabled && picture.Sprite is not null;
    }
}
