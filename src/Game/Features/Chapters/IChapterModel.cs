using Gameplay.Currencies;
using Gameplay.Rewards.Applying;

namespace Features.Chapters;

/// <summary>How far the player has come in one chapter, and what its levels give. What a chapter consists of is up to the implementation.</summary>
public interface IChapterModel
{
    int Level { get; }

    /// <summary>The premium prizes are unlocked.</summary>
    bool IsChapterPassOn { get; set; }

    int ChapterIndex { get; }
    ChapterProgressInfo ProgressInfo { get; }
    int Sublevel { get; }
    SubLevelConfig[]? SubLevels { get; }
    int SublevelsCount { get; }
    LevelConfig[]? LevelConfigs { get; }
    int LevelsCount { get; }
    bool IsThereAnyReadyToTakeRewards { get; }
    string ChapterTitle { get; }

    event Action<ChapterProgressInfo>? ProgressChanged;
    event Action<ChapterStateArg>? ChapterStateChanged;
    event Action<bool>? PassStateChanged;
    event Action? Updated;
    event Action? RewardChanged;
    event Action? LevelChanged;
    event Action? SubLevelChanged;
    event Action? Completed;

    /// <param name="isPassOn">Answers as if the premium pass were on or off. Null for its real state.</param>
    bool IsReadyToGetReward(int levelIndex, LevelPrizeTypeEnum prizeType, bool? isPassOn = null);

    Price? GetSubLevelPrice(int level, int sublevel);
    bool IsLevelRewardTakenByType(int levelIndex, LevelPrizeTypeEnum prizeType);
    SubLevelRewardsModel? GetSubLevelRewards(int level, int subLevel);
    bool IsChapterCompleted(int level);
    void Unlock();
    void RegisterChapterRewardTaken();
    void TryIncreaseSublevel(int delta);
    void GetChapterTitlePicture(Action<Sprite?> onTitlePictureChanged);
    ChapterStateArg GetChapterState();
    bool TryGetLevelRewards(int levelIndex, LevelPrizeTypeEnum prizeType, out UnpackedRewards? rewards);
    void CompleteChapter();
    void TryReceiveAllAvailableChapterLevelRewards();
    void TryReceiveChapterLevelRewards(int levelIndex, LevelPrizeTypeEnum prizeType);
    ChapterLevelStateEnum GetLevelState(int levelIndex);
    void PurchasePremium(Callback callback);
}

/// <summary>Stands for a missing chapter: the window closes instead of showing it.</summary>
public sealed class ChapterModelPlaceholder(int chapterIndex) : IChapterModel
{
    public event Action<ChapterProgressInfo>? ProgressChanged { add { } remove { } }
    public event Action<ChapterStateArg>? ChapterStateChanged { add { } remove { } }
    public event Action<bool>? PassStateChanged { add { } remove { } }
    public event Action? Updated { add { } remove { } }
    public event Action? RewardChanged { add { } remove { } }
    public event Action? LevelChanged { add { } remove { } }
    public event Action? SubLevelChanged { add { } remove { } }
    public event Action? Completed { add { } remove { } }

    public int Level => 0;
    public bool IsChapterPassOn { get => false; set { } }
    public int ChapterIndex => chapterIndex;
    public ChapterProgressInfo ProgressInfo => default;
    public int Sublevel => 0;
    public SubLevelConfig[]? SubLevels => null;
    public int SublevelsCount => 0;
    public LevelConfig[]? LevelConfigs => null;
    public int LevelsCount => 0;
    public bool IsThereAnyReadyToTakeRewards => false;
    public string ChapterTitle => "";

    public bool IsReadyToGetReward(int levelIndex, LevelPrizeTypeEnum prizeType, bool? isPassOn = null) => false;
    public Price? GetSubLevelPrice(int level, int sublevel) => null;
    public bool IsLevelRewardTakenByType(int levelIndex, LevelPrizeTypeEnum prizeType) => false;
    public SubLevelRewardsModel? GetSubLevelRewards(int level, int subLevel) => null;
    public bool IsChapterCompleted(int level) => false;
    public void Unlock() { }
    public void RegisterChapterRewardTaken() { }
    public void TryIncreaseSublevel(int delta) { }
    public void GetChapterTitlePicture(Action<Sprite?> onTitlePictureChanged) => onTitlePictureChanged(null);
    public ChapterStateArg GetChapterState() => default;

    public bool TryGetLevelRewards(int levelIndex, LevelPrizeTypeEnum prizeType, out UnpackedRewards? rewards)
    {
        rewards = null;
        return false;
    }

    public void CompleteChapter() { }
    public void TryReceiveAllAvailableChapterLevelRewards() { }
    public void TryReceiveChapterLevelRewards(int levelIndex, LevelPrizeTypeEnum prizeType) { }
    public ChapterLevelStateEnum GetLevelState(int levelIndex) => ChapterLevelStateEnum.None;
    public void PurchasePremium(Callback callback) => callback.Error(new CommonFailArgs(FailReasonEnum.NotAvailable));
}
