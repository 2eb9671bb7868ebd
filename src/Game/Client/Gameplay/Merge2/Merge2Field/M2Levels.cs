using Services.Configuration;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>How far the player is, and the way to the next level.</summary>
public interface IM2Levels
{
    IIndexedConfigProvider<int, M2LevelConfig> LevelConfigProvider { get; }

    /// <summary>The first level is 1.</summary>
    int CurrentLevelIndex { get; }

    bool IsCurrentLevelCompleted { get; }

    /// <summary>The share of blocked cells already opened.</summary>
    float BlocksProgressNormalized { get; }

    string BlocksProgressInfoText { get; }

    /// <summary>Cells that are still blocked.</summary>
    int BlocksElapsedCount { get; }

    int BlocksTotalCount { get; }

    void ScheduleSwitchToNextLevel();
}

public sealed class M2Levels(IM2Activity activity, IProjectConfigService configs) : IM2Levels
{
    /// <summary>Serves all levels beyond the last one.</summary>
    const int FallbackLevel = 15;

    public IIndexedConfigProvider<int, M2LevelConfig> LevelConfigProvider { get; } =
        new IndexedConfigProvider<int, M2LevelConfig>(configs, $"{M2ProjectConfigKeyEnum.Economy_M2FieldLevels}_{{0}}", FallbackLevel);

    public int CurrentLevelIndex => activity.Merge2ProfileComponent.CurrentLevelIndex;
    public bool IsCurrentLevelCompleted => activity.FieldController?.IsBlocksAbsent == true;
    public float BlocksProgressNormalized => BlocksTotalCount == 0 ? 1 : 1 - BlocksElapsedCount / (float)BlocksTotalCount;
    public string BlocksProgressInfoText => $"{BlocksTotalCount - BlocksElapsedCount} / {BlocksTotalCount}";
    public int BlocksElapsedCount => activity.FieldController?.ElapsedBlocks ?? 0;
    public int BlocksTotalCount => activity.FieldController?.CurrentTotalBlocksCount ?? 0;

    public void ScheduleSwitchToNextLevel() => throw new NotImplementedException();
}
