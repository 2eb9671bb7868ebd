namespace Content.Merge2.Screens;

/// <summary>Reaches from an end of the screen to the field, which the camera fits into the area that is left to it.</summary>
sealed class BesideField : Component
{
    /// <summary>Half the field's height as a share of its width: it is seen a little from the side.</summary>
    const float HalfHeight = 0.483f;

    /// <summary>The rim around the cells stays visible.</summary>
    const float Rim = 14;

    /// <summary>Things stay near to the field, however high the screen is.</summary>
    const float Highest = 560;

    public required RectTransform Area { get; init; }

    /// <summary>Holds them, and hangs at the field's edge.</summary>
    public RectTransform? Things { get; init; }

    protected override void OnEnabled() => Fit();
    protected override void OnLateUpdate(float delta) => Fit();

    void Fit()
    {
        var screen = Canvas.Size;
        float height = screen.Y / 2 - HalfHeight * MathF.Min(screen.X, Area.Size.Y) - Rim;
        RectTransform!.SizeDelta = new(0, height);
        if (Things != null) Things.SizeDelta = new(0, MathF.Min(Highest, height));
    }
}
