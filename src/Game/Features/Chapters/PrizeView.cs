using Core.UI;
using Core.UI.Buttons;
using Services.SpritesProvision;

namespace Features.Chapters;

/// <summary>One of the two prizes of a level.</summary>
public sealed class ChapterLevelPrizeViewModel : IDisposable
{
    readonly ChapterLevelViewModel _level;

    public ChapterLevelPrizeViewModel(LevelPrizeTypeEnum prizeType, ChapterLevelViewModel level, Sprite? icon, int rewardCount)
    {
        (PrizeType, _level, Icon, RewardCount) = (prizeType, level, icon, rewardCount);
        level.RewardChanged += Update;
        level.StateUpdated += _ => Update();
        level.ChapterPassChanged += _ => Update();
    }

    public event Action? Changed;
    public event Action<LevelPrizeClickInfo>? Clicked;
    public event Action? Disposed;

    public LevelPrizeTypeEnum PrizeType { get; }
    public Sprite? Icon { get; }
    public int RewardCount { get; }
    public bool IsLocked => PrizeType == LevelPrizeTypeEnum.Premium && !_level.ChapterModel.IsChapterPassOn;

    public ChapterLevelPrizeStateEnum PrizeState =>
        _level.ChapterModel.IsLevelRewardTakenByType(_level.LevelIndex, PrizeType) ? ChapterLevelPrizeStateEnum.Taken
        : _level.IsRewardAvailableToReceive(PrizeType) ? ChapterLevelPrizeStateEnum.Available
        : ChapterLevelPrizeStateEnum.Locked;

    public void Update() => Changed?.Invoke();
    public void Click() => Clicked?.Invoke(new(PrizeType, _level.LevelIndex, _level.ChapterIndex));
    public void Dispose() => Disposed?.Invoke();
}

public sealed class PrizeView : SceneBehaviourEx
{
    public required LevelPrizeTypeEnum PrizeType { get; init; }
    public required BaseButtonEx Button { get; init; }

    // Outputs for the template.
    public EngineEvent ChapterPrizeReceived { get; } = new();
    public EngineEvent ChapterPrizeReady { get; } = new();
    public EngineEvent ChapterPrizeNotReady { get; } = new();

    /// <summary>With the name of a <see cref="ChapterLevelPrizeStateEnum"/> value in lower case.</summary>
    public EngineEventString StateChanged { get; } = new();

    public EngineEvent<Sprite?> IconChanged { get; } = new();
    public EngineEventString CountChanged { get; } = new();
    public EngineEvent Locked { get; } = new();
    public EngineEvent Unlocked { get; } = new();

    /// <summary>Shows the level's first prize of this type as soon as its picture is there. A level may have none.</summary>
    public void Show(ChapterLevelViewModel level)
    {
        level.ChapterModel.TryGetLevelRewards(level.LevelIndex, PrizeType, out var rewards);
        var reward = rewards?.GetPackedRewards().FirstOrDefault();
        SceneObject.SetActive(reward is not null);
        level.Regs.Need<ISpriteAssetsService>().TryGetSprite(reward?.SpriteAssetName, icon =>
        {
            if (IsDestroyed) return;
            var prize = new ChapterLevelPrizeViewModel(PrizeType, level, icon, reward!.Count);
            prize.Clicked += level.OnChapterLevelPrizeClicked;
            prize.Changed += () => Refresh(prize);
            Button.Clicked += prize.Click;
            level.Add(prize);
            Refresh(prize);
        });
    }

    void Refresh(ChapterLevelPrizeViewModel prize)
    {
        CountChanged.Invoke(prize.RewardCount < 2 ? "" : $"{prize.RewardCount}");
        IconChanged.Invoke(prize.Icon);
        (prize.IsLocked ? Locked : Unlocked).Invoke();
        var state = prize.PrizeState;
        StateChanged.Invoke(state.ToString().ToLowerInvariant());
        (state switch
        {
            ChapterLevelPrizeStateEnum.Taken => ChapterPrizeReceived,
            ChapterLevelPrizeStateEnum.Available => ChapterPrizeReady,
            _ => ChapterPrizeNotReady,
        }).Invoke();
    }
}
