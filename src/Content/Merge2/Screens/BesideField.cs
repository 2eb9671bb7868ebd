namespace Content.Merge2.Screens;

/// <summary>Reaches from an end of the screen to the field, which the camera fits into the area that is left to it.</summary>
sealed class BesideField : Component
{
    /// <summary>Half the field's height as a share of its width: it is seen a little from the side.</summary>
    const float HalfHeight = 0.483f;

    /// <summary>The rim around the cells stays visible.</summary>
    const float Rim = 14;

    public required RectTransform Area { get; init; }

    protected override void OnEnabled() => Fit();
    protected override void OnLateUpdate(float delta) => Fit();

    void Fit()
    {
        var screen = Canvas.Size;
        RectTransform!.SizeDelta = new(0, screen.Y / 2 - HalfHeight * MathF.Min(screen.X, Area.Size.Y) - Rim);
    }
}
