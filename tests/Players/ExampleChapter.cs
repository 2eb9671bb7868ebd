using Core.Common;
using Engine;
using Features.Chapters;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;

namespace Players;

/// <summary>A chapter of six levels with two prizes each. The game has none yet.</summary>
public sealed class ExampleChapter : IChapterModel
{
    static readonly RewardEntity[] Basic = [Gold(500), Dice(10), new BalanceRewardData("key", 1), new InventoryRewardData("Cherry1", 5), Gold(2000), Dice(30)];
    static readonly RewardEntity[] Premium =
        [Dice(30), new InventoryRewardData("x2", 5), Gold(5000), new InventoryRewardData("shield", 3), Dice(80), new InventoryRewardData("speedup", 20)];

    readonly HashSet<(int Level, LevelPrizeTypeEnum Type)> _taken = [];

    public event Action<ChapterProgressInfo>? ProgressChanged;
    public event Action<ChapterStateArg>? ChapterStateChanged;
    public event Action<bool>? PassStateChanged;
    public event Action? Updated;
    public event Action? RewardChanged;
    public event Action? LevelChanged { add { } remove { } }
    public event Action? SubLevelChanged { add { } remove { } }
    public event Action? Completed;

    public Sprite? Picture { get; init; }

    /// <summary>The one that is being played.</summary>
    public int Level { get; private set; } = 3;

    public bool IsChapterPassOn { get; set; }
    public int ChapterIndex { get; init; } = 1;
    public ChapterProgressInfo ProgressInfo => new((Level - 1f) / LevelsCount, 0, 0);
    public int Sublevel => 0;
    public SubLevelConfig[] SubLevels => [];
    public int SublevelsCount => 0;
    public LevelConfig[] LevelConfigs { get; } = [.. Enumerable.Range(1, 6).Select(static id => new LevelConfig { Id = id })];
    public int LevelsCount => LevelConfigs.Length;
    public bool IsThereAnyReadyToTakeRewards => LevelConfigs.Any(level => IsReadyToGetReward(level.Id, LevelPrizeTypeEnum.Basic));
    public string ChapterTitle => "Tea house";

    public bool IsReadyToGetReward(int levelIndex, LevelPrizeTypeEnum prizeType, bool? isPassOn = null) =>
        levelIndex < Level && !_taken.Contains((levelIndex, prizeType)) && (prizeType == LevelPrizeTypeEnum.Basic || (isPassOn ?? IsChapterPassOn));

    public bool IsLevelRewardTakenByType(int levelIndex, LevelPrizeTypeEnum prizeType) => _taken.Contains((levelIndex, prizeType));

    public bool TryGetLevelRewards(int levelIndex, LevelPrizeTypeEnum prizeType, out UnpackedRewards? rewards)
    {
        var reward = (prizeType == LevelPrizeTypeEnum.Basic ? Basic : Premium)[levelIndex - 1];
        rewards = new(reward, [reward]);
        return true;
    }

    public void TryReceiveChapterLevelRewards(int levelIndex, LevelPrizeTypeEnum prizeType)
    {
        if (IsReadyToGetReward(levelIndex, prizeType)) _taken.Add((levelIndex, prizeType));
        RewardChanged?.Invoke();
    }

    public void TryReceiveAllAvailableChapterLevelRewards()
    {
        foreach (var level in LevelConfigs)
            foreach (var type in new[] { LevelPrizeTypeEnum.Basic, LevelPrizeTypeEnum.Premium }) TryReceiveChapterLevelRewards(level.Id, type);
    }

    public ChapterLevelStateEnum GetLevelState(int levelIndex) =>
        levelIndex < Level ? ChapterLevelStateEnum.Completed : levelIndex == Level ? ChapterLevelStateEnum.Current : ChapterLevelStateEnum.Unfinished;

    public ChapterStateArg GetChapterState() => new(Level > LevelsCount ? ChapterStateEnum.ReadyToGetRewards : ChapterStateEnum.Active);

    public void PurchasePremium(Callback callback)
    {
        IsChapterPassOn = true;
        PassStateChanged?.Invoke(true);
        callback.Success();
    }

    /// <summary>Plays on to that level; after the last one the chapter is done.</summary>
    public void GoTo(int level)
    {
        Level = level;
        ProgressChanged?.Invoke(ProgressInfo);
        ChapterStateChanged?.Invoke(GetChapterState());
        Updated?.Invoke();
    }

    public void CompleteChapter() => Completed?.Invoke();
    public void GetChapterTitlePicture(Action<Sprite?> onTitlePictureChanged) => onTitlePictureChanged(Picture);
    public bool IsChapterCompleted(int level) => Level > LevelsCount;
    public Price? GetSubLevelPrice(int level, int sublevel) => null;
    public SubLevelRewardsModel? GetSubLevelRewards(int level, int subLevel) => null;
    public void Unlock() { }
    public void RegisterChapterRewardTaken() { }
    public void TryIncreaseSublevel(int delta) { }

    static BalanceRewardData Gold(int count) => new("gold", count);
    static BalanceRewardData Dice(int count) => new("dice", count);
}

/// <summary>What the game would need to open the screen.</summary>
public sealed record ExampleChaptersPopupId : global::Core.UI.Popups.IPopupId
{
    public string PopupId => "Chapters";
}
