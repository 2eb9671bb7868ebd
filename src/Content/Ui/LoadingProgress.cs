using Content.Ui.Kit;

namespace Content.Ui;

/// <summary>Fills the bar with the share of the sprites that have been photographed, which is most of the work of a start.</summary>
sealed class LoadingProgress : Component
{
    public required Bar Bar { get; init; }

    protected override void OnUpdate(float delta)
    {
        float share = SpritePhotography.Progress;
        // Evenly, however unevenly the work goes on.
        if (Bar.Share < share) Bar.Share = MathF.Min(share, Bar.Share + 2.5f * delta);
    }
}
