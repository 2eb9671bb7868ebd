using Core.UI.Popups;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Gameplay.Rewards.Popup;

namespace Features.Chapters;

public static class ChapterConsts
{
    public const int MIN_CHAPTER = 1;
    public const int MIN_LEVEL = 1;
    public const int MIN_SUBLEVEL = 1;
}

public enum ChapterStateEnum
{
    Active = 10,
    ReadyToGetRewards = 15,
    Completed = 20,
}

public enum ChapterLevelStateEnum
{
    None = 0,
    Unfinished = 10,
    Completed = 30,
    Current = 40,
}

public enum ChapterLevelPrizeStateEnum
{
    Taken = 1,
    Available = 2,
    Locked = 4,
}

public enum LevelPrizeTypeEnum
{
    None = 1,
    Basic = 2,
    Premium = 4,
}

public enum LevelTypeEnum
{
    /// <summary>The end of the path: no level, and no prizes.</summary>
    Decor = 0,

    Simple = 10,
}

public enum PremiumButtonStateEnum
{
    Unlocked = 10,
    Locked = 20,
}

/// <summary>Progress from 0 to 1: in the chapter, in its current level, and in the current sublevel.</summary>
public readonly record struct ChapterProgressInfo(float ProgressNormalized, float LevelProgressNormalized, float SubLevelProgressNormalized);

public readonly record struct ChapterStateArg(ChapterStateEnum ChapterStateEnum);

/// <summary>Another chapter is shown.</summary>
public readonly record struct ChapterModelChangeArg(IChapterModel? PrevChapterModel, IChapterModel NextChapterModel)
{
    public void Resubscribe(
        Action<ChapterProgressInfo>? progressChanged = null, Action<ChapterStateArg>? chapterStateChanged = null, Action<bool>? premiumChanged = null)
    {
        if (PrevChapterModel is { } previous)
        {
            previous.ProgressChanged -= progressChanged;
            previous.ChapterStateChanged -= chapterStateChanged;
            previous.PassStateChanged -= premiumChanged;
        }
        NextChapterModel.ProgressChanged += progressChanged;
        NextChapterModel.ChapterStateChanged += chapterStateChanged;
        NextChapterModel.PassStateChanged += premiumChanged;
    }
}

public readonly record struct LevelPrizeClickInfo(LevelPrizeTypeEnum PrizeType, int LevelIndex, int ChapterIndex);

public readonly record struct LevelPrizeReceiveInfo(LevelPrizeTypeEnum PrizeType, int ChapterIndex, int LevelId);

public readonly record struct LevelRewardInfo(int LevelIndex, LevelPrizeTypeEnum PrizeType, UnpackedRewards Rewards);

public sealed record LevelConfig
{
    public int Id { get; init; }

    /// <summary>Name of a <see cref="LevelTypeEnum"/> value, in any letter case.</summary>
    public string LevelType { get; init; } = nameof(LevelTypeEnum.Simple);

    public SubLevelConfig[] Sublevels { get; init; } = [];

    public int SubLevelsCount => Sublevels.Length;

    public LevelTypeEnum LevelTypeParsed => Enum.TryParse(LevelType, ignoreCase: true, out LevelTypeEnum type) ? type : LevelTypeEnum.Simple;

    public bool TryGetSublevelConfig(int subLevelId, out SubLevelConfig? config) =>
        (config = Array.Find(Sublevels, sublevel => sublevel.Index == subLevelId)) is not null;
}

public sealed record SubLevelConfig
{
    public int Index { get; init; }
    public string SubLevelType { get; init; } = "";
    public PriceEntryConfig[] Price { get; init; } = [];
}

public sealed record SubLevelRewardsModel(List<RewardEntity> BaseRewards, RewardsByLevel? RewardsByLevel = null)
{
    public RewardEntity? BaseRewardEntity => BaseRewards.Find(static reward => reward is BalanceRewardData);
}

/// <summary>For a window that shows what the premium pass would give.</summary>
public sealed class ChapterPremiumProposePopupArgs(List<LevelRewardInfo> premiumRewards) : PopupOpenParams
{
    public List<LevelRewardInfo> PremiumRewards => premiumRewards;
}

public interface IChapterPremiumRewardsView
{
    event Action? GetPremiumRewardsClicked;
    event Action? ContinueClicked;

    void Setup(IReadOnlyList<RewardItemViewModel> rewardItemViewModels);
    void SetupPremiumInfo(string premiumInfo);
}
