namespace Content.Ui.Kit;

/// <summary>A groove that fills from the left.</summary>
public sealed class Bar : Component
{
    const float Gap = 6;

    float? _goal;
    Tween? _rising;

    public required RectTransform Fill { get; init; }
    public SceneObject? Text { get; init; }

    /// <summary>0 to 1.</summary>
    public float Share
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            var room = RectTransform!.Size;
            float height = room.Y - 2 * Gap;
            // The shortest one is a dot: anything less would be a sliver.
            Fill.SceneObject.SetActive(field > 0);
            Fill.Place(0, 0.5f, Gap, 0, MathF.Max(height, (room.X - 2 * Gap) * field), height);
        }
    }

    /// <summary>For progress that the player makes: fills up while its text hops. The first share, or a smaller one, is shown at once.</summary>
    public void RiseTo(float share)
    {
        if (share == _goal) return;
        _rising?.Kill();
        if (share > _goal)
        {
            _rising = Tweens.Value(Share, share, 0.4f, now => Share = now, SceneObject).SetEase(Ease.OutQuad);
            Text?.Hop(1.4f);
        }
        else Share = share;
        _goal = share;
    }

    /// <summary>Changes the colour of the filling.</summary>
    public void Show(Tone tone) => Fill.SceneObject.Get<Panel>()!.Style = FillOf(tone, RectTransform!.Size.Y);

    /// <param name="text">On the bar, if there is one.</param>
    public static SceneObject Make(string name, float width, float height, Tone tone, SceneObject? text = null)
    {
        var fill = SceneObject.Ui("fill").With(new Panel { Style = FillOf(tone, height) });
        fill.RectTransform!.Pivot = new(0, 0.5f);
        return SceneObject.Ui(name)
            .With(new Panel { Style = Plates.Trough with { Radius = height / 2 } }, new Bar { Fill = fill.RectTransform, Text = text })
            .Holding(fill, text?.Filling(Gap, 0, Gap))
            .Sized(width, height);
    }

    protected override void OnCreated() => Share = Share;

    static PlateStyle FillOf(Tone tone, float height) => Plates.Lit(tone, height / 2, 1.1f);
}
