using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Selection;
using Core.Coroutines;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>How far the player is, and the way to the next level.</summary>
public interface IM2Levels
{
    IIndexedConfigProvider<int, M2LevelConfig> LevelConfigProvider { get; }

    /// <summary>The first level is 1.</summary>
    int CurrentLevelIndex { get; }

    /// <summary>The number that the player sees. The level after the last one is saved as 0.</summary>
    int CurrentLevelNumber { get; }

    bool IsCurrentLevelCompleted { get; }

    /// <summary>The share of blocked cells already opened.</summary>
    float BlocksProgressNormalized { get; }

    string BlocksProgressInfoText { get; }

    /// <summary>Cells that are still blocked.</summary>
    int BlocksElapsedCount { get; }

    int BlocksTotalCount { get; }

    void ScheduleSwitchToNextLevel();
}

/// <param name="activity">The mode.</param>
/// <param name="configs">Hold the layouts.</param>
/// <param name="setFieldVisible">Opens or closes the field in the board's middle.</param>
public sealed class M2Levels(IM2Activity activity, IProjectConfigService configs, Action<bool> setFieldVisible) : IM2Levels
{
    /// <summary>Its layout serves all levels that have none.</summary>
    const int FallbackLevel = 15;

    /// <summary>Seconds in which the old field closes.</summary>
    const float ClosingLength = 1;

    public IIndexedConfigProvider<int, M2LevelConfig> LevelConfigProvider { get; } =
        new IndexedConfigProvider<int, M2LevelConfig>(configs, M2Utils.M2LevelConfigNameLayout, FallbackLevel);

    public int CurrentLevelIndex => activity.Merge2ProfileComponent.CurrentLevelIndex;
    public int CurrentLevelNumber => CurrentLevelIndex == 0 ? MaxAvailableLevelIndex : CurrentLevelIndex;
    public bool IsCurrentLevelCompleted => activity.FieldController is { IsBlocksAbsent: true };
    public float BlocksProgressNormalized => BlocksTotalCount == 0 ? 1 : 1 - BlocksElapsedCount / (float)BlocksTotalCount;
    public string BlocksProgressInfoText => $"{BlocksTotalCount - BlocksElapsedCount} / {BlocksTotalCount}";
    public int BlocksElapsedCount => activity.FieldController.ElapsedBlocks;
    public int BlocksTotalCount => activity.FieldController.CurrentTotalBlocksCount;

    /// <summary>The first level without a layout of its own.</summary>
    int MaxAvailableLevelIndex
    {
        get
        {
            int level = 1;
            while (LevelConfigProvider.TryGetConfig(level, out _, out bool isFallback) && !isFallback) level++;
            return level;
        }
    }

    public bool GetNextLevelAvailable(out bool isFallback) => LevelConfigProvider.TryGetConfig(CurrentLevelIndex + 1, out _, out isFallback);

    public void ScheduleSwitchToNextLevel()
    {
        var queue = activity.CommandsProcessor;
        if (queue.HasActiveCommands) return;
        activity.ActivityScreenController.View!.NextLevelButtonView.SetVisible(new(false, isAnimated: false));
        activity.OrdersController.SendCustomersAway(ClosingLength / 2);
        activity.Selector.Select(null, Merge2CellSelectionSourceEnum.Auto);
        setFieldVisible(false);
        queue.ScheduleCommand(new WaitForSecondsCommand(ClosingLength, activity.Regs.Need<ICoroutineService>()));
        queue.ScheduleCommand(new DoActionCommand(BeginNextLevel));
        queue.ScheduleCommand(new DoActionCommand(ShowNewLevel));
    }

    /// <summary>Number, field, stock and orders change in one step, so that a save never mixes two levels.</summary>
    void BeginNextLevel()
    {
        var profile = activity.Merge2ProfileComponent;
        int next = CurrentLevelIndex + 1;
        // After the last one the levels start over, with number 0.
        if (GetNextLevelAvailable(out bool isFallback) && isFallback) next %= MaxAvailableLevelIndex;

        activity.ReturnAllContentOnFieldToDrop();
        profile.CurrentLevelIndex = next;
        activity.FieldController.ResetFieldToConfig();
        activity.FieldController.UpdateField();
        activity.OrdersController.ResetOrders();
        activity.RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2LevelsDoneInt), 1);
        activity.EventBusInst.Fire(new M2GameEvents.M2LevelChangedEvent(next));
        activity.ProfileService.Save(nameof(SaveProfileLocationEnum.ForceSave), "M2LevelChanged");
    }

    void ShowNewLevel()
    {
        // If the player has left in the meantime, the field opens when they come back.
        if (activity.IsActive) setFieldVisible(true);
        activity.OrdersController.UpdateActiveOrders();
        activity.ActivityScreenController.Actualize();
    }
}
