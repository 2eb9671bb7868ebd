namespace Content.Merge2.Screens;

/// <summary>Reaches from the upper or lower edge of the screen to the field, which the camera fits into <see cref="Area"/>.</summary>
sealed class BesideField : Component
{
    /// <summary>Half the field's height on the screen as a share of its width: the camera looks at it at an angle.</summary>
    const float HalfHeight = 0.483f;

    /// <summary>The rim around the cells stays visible.</summary>
    const float Rim = 14;

    public required RectTransform Area { get; init; }

    /// <summary>Holds the contents, anchored to the upper edge.</summary>
    public required RectTransform Things { get; init; }

    /// <summary>The contents never get taller than this, so that they stay together on a tall screen.</summary>
    public required float Highest { get; init; }

    /// <summary>Includes the rim.</summary>
    public static float FieldHeight(RectTransform area) => 2 * (HalfHeight * FieldWidth(area) + Rim);

    /// <summary>Without the rim.</summary>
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
