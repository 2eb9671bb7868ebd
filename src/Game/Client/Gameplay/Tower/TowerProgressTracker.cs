namespace Client.Gameplay.Tower;

public interface ITowerProgressTracker
{
    TowerProgressInfo ProgressInfo { get; }
    int CurrentLevelIndex { get; set; }

    /// <summary>What the next slice must meet, seen from above.</summary>
    Rect TopSliceRect { get; set; }

    void RegisterProgressStep(int index, float precision);

    /// <summary>1 for a layer that has none.</summary>
    float GetPrecision(int layerIndex);

    void Restart(int maxLayerIndex, Rect topSliceRect);
}

public sealed class TowerProgressTracker : ITowerProgressTracker
{
    readonly Dictionary<int, float> _layerPrecisions = [];
    int _maxLayerIndex;

    public TowerProgressInfo ProgressInfo => new(CurrentLevelIndex, _maxLayerIndex, _layerPrecisions);
    public int CurrentLevelIndex { get; set; }
    public Rect TopSliceRect { get; set; }

    public void RegisterProgressStep(int index, float precision) => _layerPrecisions[index] = precision;
    public float GetPrecision(int layerIndex) => _layerPrecisions.GetValueOrDefault(layerIndex, 1);

    public void Restart(int maxLayerIndex, Rect topSliceRect)
    {
        (_maxLayerIndex, TopSliceRect, CurrentLevelIndex) = (maxLayerIndex, topSliceRect, 0);
        _layerPrecisions.Clear();
    }
}

/// <param name="LayerPrecisions">Not a copy: they change as the run goes on.</param>
public readonly record struct TowerProgressInfo(int CurrentLevel, int MaxLevel, IReadOnlyDictionary<int, float> LayerPrecisions)
{
    /// <summary>How many times the base reward has been earned.</summary>
    public float AggregatedRewardMultiplier => LayerPrecisions.Values.Sum();

    public string InfoText => $"{CurrentLevel} / {MaxLevel}";
}

/// <param name="Precision">Of the layer that was just finished, from 0 to 1.</param>
public readonly record struct TowerLevelChangeResult(float Precision)
{
    public bool IsMaxPrecision => Precision >= 1;
    public string PrecisionPercentBeautyString => $"{MathF.Round(Precision * 100)}%";
}
