using Core.Animations.State;
using Core.UI;

namespace Features.Chapters;

/// <summary>A level of a chapter, or the end of the path.</summary>
public sealed class ChapterLevelViewModel : IDisposable
{
    readonly Subscriptions _watched = new();
    readonly List<ChapterLevelPrizeViewModel> _prizes = [];

    public ChapterLevelViewModel(int levelIndex, LevelTypeEnum levelType, IChapterModel chapterModel, IRegs regs)
    {
        (LevelIndex, LevelType, ChapterModel, Regs) = (levelIndex, levelType, chapterModel, regs);
        _watched.Add<Action>(h => chapterModel.Updated += h, h => chapterModel.Updated -= h, () => Update(actualize: false));
        _watched.Add<Action>(h => chapterModel.RewardChanged += h, h => chapterModel.RewardChanged -= h, () => RewardChanged?.Invoke());
        _watched.Add<Action<bool>>(h => chapterModel.PassStateChanged += h, h => chapterModel.PassStateChanged -= h, isUnlocked =>
        {
            Update(actualize: true);
            ChapterPassChanged?.Invoke(isUnlocked);
        });
        Update(actualize: false);
    }

    public event Action? Disposed;
    public event Action<ChapterLevelStateEnum>? StateUpdated;
    public event Action<LevelTypeEnum>? LevelTypeChanged;
    public event Action<string>? ProgressInfoUpdated;
    public event Action<int>? LevelIndexChanged;
    public event Action? RewardChanged;
    public event Action? Actualized;
    public event Action<bool>? ChapterPassChanged;

    public int LevelIndex { get; }
    public LevelTypeEnum LevelType { get; }
    public IChapterModel ChapterModel { get; }
    public int ChapterIndex => ChapterModel.ChapterIndex;
    public ChapterLevelStateEnum State { get; private set; }

    /// <summary>Always empty so far.</summary>
    public string ProgressInfo { get; } = "";

    /// <summary>Its tile.</summary>
    public IChapterLevelView? View { get; set; }

    internal IRegs Regs { get; }

    public bool IsRewardAvailableToReceive(LevelPrizeTypeEnum prizeType) => ChapterModel.IsReadyToGetReward(LevelIndex, prizeType);
    public void Add(ChapterLevelPrizeViewModel prize) => _prizes.Add(prize);

    public void Update(bool actualize)
    {
        State = ChapterModel.GetLevelState(LevelIndex);
        StateUpdated?.Invoke(State);
        ProgressInfoUpdated?.Invoke(ProgressInfo);
        LevelTypeChanged?.Invoke(LevelType);
        LevelIndexChanged?.Invoke(LevelIndex);
        if (!actualize) return;
        _prizes.ForEach(static prize => prize.Update());
        Actualized?.Invoke();
    }

    public void OnChapterLevelPrizeClicked(LevelPrizeClickInfo click)
    {
        Regs.Need<ILogsService>().Verbose($"{click}");
        ChapterModel.TryReceiveChapterLevelRewards(LevelIndex, click.PrizeType);
    }

    public void Dispose()
    {
        _watched.Dispose();
        _prizes.ForEach(static prize => prize.Dispose());
        Disposed?.Invoke();
    }
}

public interface IChapterLevelView
{
    RectTransform RootRect { get; }

    void Init(ChapterLevelViewModel model, float width);
    void SetWidth(float width);
    void SetLevelIndex(int index);
    void SetPrizeState(ChapterLevelStateEnum state);
}

public sealed class ChapterLevelView : SceneBehaviourEx, IChapterLevelView
{
    /// <summary>Gets the names of states and types as triggers, in lower case.</summary>
    public AnimatorProxy? Animator { get; init; }

    public required IReadOnlyList<PrizeView> PrizeViews { get; init; }

    // Outputs for the template.
    public EngineEventString IndexInfoChanged { get; } = new();
    public EngineEvent BecameUnfinished { get; } = new();
    public EngineEvent BecameCompleted { get; } = new();
    public EngineEvent BecameCurrent { get; } = new();
    public EngineEventString ProgressInfoChanged { get; } = new();
    public EngineEvent PrizesEnabled { get; } = new();
    public EngineEvent PrizesDisabled { get; } = new();

    public RectTransform RootRect => RectTransform!;

    public void Init(ChapterLevelViewModel model, float width)
    {
        bool hasPrizes = model.LevelType != LevelTypeEnum.Decor;
        if (hasPrizes)
            foreach (var prize in PrizeViews) prize.Show(model);

        model.Disposed += SceneObject.Destroy;
        model.StateUpdated += SetPrizeState;
        model.LevelTypeChanged += SetLevelType;
        model.ProgressInfoUpdated += SetProgressInfo;
        model.LevelIndexChanged += SetLevelIndex;
        SetPrizeState(model.State);
        SetLevelType(model.LevelType);
        SetProgressInfo(model.ProgressInfo);
        SetLevelIndex(model.LevelIndex);
        SetPrizesEnabled(hasPrizes);
        SetWidth(hasPrizes ? width : 0);
    }

    public void SetWidth(float width) => RootRect.SizeDelta = RootRect.SizeDelta with { X = width };
    public void SetLevelIndex(int index) => IndexInfoChanged.Invoke($"{index}");
    public void SetProgressInfo(string text) => ProgressInfoChanged.Invoke(text);
    public void SetPrizesEnabled(bool isEnabled) => (isEnabled ? PrizesEnabled : PrizesDisabled).Invoke();
    public void SetLevelType(LevelTypeEnum type) => Animator?.SetTrigger(type.ToString().ToLowerInvariant());

    public void SetPrizeState(ChapterLevelStateEnum state)
    {
        Animator?.SetTrigger(state.ToString().ToLowerInvariant());
        var became = state switch
        {
            ChapterLevelStateEnum.None => null,
            ChapterLevelStateEnum.Unfinished => BecameUnfinished,
            ChapterLevelStateEnum.Completed => BecameCompleted,
            ChapterLevelStateEnum.Current => BecameCurrent,
            _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
        };
        became?.Invoke();
    }
}
