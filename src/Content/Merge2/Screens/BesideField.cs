namespace Content.Merge2.Screens;

/// <summary>Reaches from an end of the screen to the field, which the camera fits into the area that is left to it.</summary>
sealed class BesideField : Component
{
    /// <summary>Half the field's height as a share of its width: it is seen a little from the side.</summary>
    const float HalfHeight = 0.483f;

    /// <summary>The rim around the cells stays visible.</summary>
    const float Rim = 14;

    public required RectTransform Area { get; init; }

    /// <summary>Holds them, and hangs at the upper edge.</summary>
    public required RectTransform Things { get; init; }

    /// <summary>The things stay together, however high the screen is.</summary>
    public required float Highest { get; init; }

    /// <summary>Of the field with its rim.</summary>
    public static float FieldHeight(RectTransform area) => 2 * (HalfHeight * FieldWidth(area) + Rim);

    /// <summary>Of the cells.</summary>
    public static float FieldWidth(RectTransform area) => MathF.Min(Canvas.Size.X, area.Size.Y);

    protected override void OnEnabled() => Fit();
    protected override void OnLateUpdate(float delta) => Fit();

    void Fit()
    {
        float height = (Canvas.Size.Y - FieldHeight(Area)) / 2;
        RectTransform!.SizeDelta = new(0, height);
        Things.SizeDelta = new(0, MathF.Min(Highest, height));
    }
}
