using System.Numerics;
using Core.UI;

namespace Client.Gameplay.Ringroll.Chargers;

/// <summary>The meter on a charger slot: a holder for each charge that it takes, and a bar in each that is charged.</summary>
public sealed class ChargerProgressView : SceneBehaviourEx
{
    const float OutOfSight = 1000;

    int _totalBarsCount;
    bool _isInited;

    // Set by the template.
    public required Transform[] ProgressBarViews { get; init; }
    public required Transform[] ProgressBarSlotViews { get; init; }

    /// <summary>Depth of the meter by the number of its holders; the last entry holds for more.</summary>
    public required float[] ProgressScales { get; init; }

    public EngineEvent<Vector3> ProgressScaleChanged { get; } = new();
    public EngineEvent<Vector3> FxPositionChanged { get; } = new();
    public EngineEvent ShowFx { get; } = new();

    public void SetMaxCount(int maxCount)
    {
        _totalBarsCount = maxCount;
        for (int i = 0; i < ProgressBarSlotViews.Length; i++) ProgressBarSlotViews[i].SceneObject.SetActive(i < maxCount);
        if (ProgressScales.Length > 0) ProgressScaleChanged.Invoke(new(1, 1, ProgressScales[Math.Clamp(maxCount, 0, ProgressScales.Length - 1)]));
    }

    /// <param name="normalizedProgress">1 when full.</param>
    public void SetProgress(float normalizedProgress)
    {
        // Because of rounding, three thirds may be a little less than 1.
        const float rounding = 0.001f;
        int charged = Math.Min((int)MathF.Floor(_totalBarsCount * normalizedProgress + rounding), Math.Min(_totalBarsCount, ProgressBarViews.Length));
        for (int i = 0; i < ProgressBarViews.Length; i++)
        {
            var bar = ProgressBarViews[i];
            bar.LocalPosition = bar.LocalPosition with { Z = i < charged ? 0 : OutOfSight };
        }
        if (charged > 0 && _isInited)
        {
            FxPositionChanged.Invoke(ProgressBarViews[charged - 1].Position);
            ShowFx.Invoke();
        }
        _isInited = true;
    }
}
