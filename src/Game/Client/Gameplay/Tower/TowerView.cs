using System.Numerics;
using Core.CoreMath;
using Core.RandomValues;
using Core.Utilities;

namespace Client.Gameplay.Tower;

/// <summary>The board on which the slices are piled up, and the crumbs that fly when they are cut.</summary>
public sealed class TowerView : Component
{
    const float BoardDuration = 0.3f;

    public required Transform SlicesContainer { get; init; }

    /// <summary>Comes before the first slice and goes with the last.</summary>
    public required Transform Board { get; init; }

    /// <summary>Rises with the tower.</summary>
    public required Transform TopLayerPoint { get; init; }

    public required Particles SliceBreadFx { get; init; }

    /// <summary>One for each corner.</summary>
    public required IReadOnlyList<Particles> SliceBreadPerfectFx { get; init; }

    /// <summary>Least and most crumbs by the length of the cut.</summary>
    public required ValueInFloatRangeCollection<(int Least, int Most)> SliceParticlesCounts { get; init; }

    // Outputs for the template.

    public EngineEvent PerfectSliced { get; } = new();

    /// <summary>The run has ended with a tower of full height, or at least a good one.</summary>
    public EngineEvent Finished { get; } = new();

    public void ShowBoard() => Board.ScaleTo(1, BoardDuration).From(new(0.01f));
    public void HideBoard(float duration) => Board.ScaleTo(0, duration).SetEase(Ease.InBack);

    /// <param name="bounds">The cut.</param>
    public void ShowIntersectionAnimation(BoundsEx bounds, IRandomService randomService)
    {
        SliceBreadFx.Transform.Position = bounds.Center;
        SliceBreadFx.Box = new(bounds.MaxX - bounds.MinX, bounds.MaxY - bounds.MinY, bounds.MaxZ - bounds.MinZ);
        var (least, most) = SliceParticlesCounts.GetValue(bounds.GetMaxDimensionXZ());
        SliceBreadFx.Emit(randomService.NextIntInRange(least, most));
    }

    public void OnPerfectSllice(Vector3 sliceCoords, Vector3 sliceSize)
    {
        for (int i = 0; i < SliceBreadPerfectFx.Count; i++)
        {
            SliceBreadPerfectFx[i].Transform.Position =
                sliceCoords + new Vector3(i % 2 == 0 ? sliceSize.X : -sliceSize.X, 0, i < 2 ? sliceSize.Z : -sliceSize.Z) / 2;
            SliceBreadPerfectFx[i].Play();
        }
        PerfectSliced.Invoke();
    }
}
