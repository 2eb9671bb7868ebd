using Core.Coroutines;
using Core.UI;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;
using Services.Attention;
using Services.Commands;
using Services.Profile;

namespace Features.PlayerLevels;

/// <summary>Shows the player's experience and the progress to the next level, and opens the window of the levels.</summary>
public sealed class ExpBalanceView : BalanceView
{
    IPlayerLevelService _levels = null!;

    public required BaseButtonEx OpenButton { get; init; }
    public required IAttentionMarkView AttentionMark { get; init; }

    /// <summary>The number of the next level, or of the highest once the player has it.</summary>
    public required TextProxy LevelText { get; init; }

    // Outputs for the template.

    /// <summary>With the share of the next level's price.</summary>
    public EngineEventFloat NormalizedBalanceChanged { get; } = new();

    public EngineEvent ReadyToGetReward { get; } = new();
    public EngineEvent InProgress { get; } = new();

    protected override BalanceViewModel GetBalanceViewModel(IRegs regs)
    {
        _levels = regs.Need<IPlayerLevelService>();
        return new ExpBalanceViewModel(this, regs);
    }

    protected override void AfterInit()
    {
        var viewModel = (ExpBalanceViewModel)ViewModel;
        OpenButton.Clicked += viewModel.Click;
        viewModel.Changed += Refresh;
        viewModel.LevelChanged += Refresh;
        Refresh();

        var regs = GlobalRegs.Regs;
        // The condition only reports changes, not the state at the start.
        AttentionMark.SetAttentionVisible(_levels.HasRewardToGet);
        regs.Need<IAttentionService>().GetAttentionModel(
            nameof(AttentionIdEnum.PlayerLevel), AttentionMark, regs.Config<AttentionConfig>(PlayerLevelProjectConfigKeyEnum.PlayerLevelOpenAttention).Config);
    }

    void Refresh()
    {
        int next = _levels.NextLevel;
        bool isHighest = !_levels.CanBeReached(next);
        (!isHighest && _levels.HasRewardToGet ? ReadyToGetReward : InProgress).Invoke();
        LevelText.SetText($"{(isHighest ? next - 1 : next)}");
        NormalizedBalanceChanged.Invoke(isHighest ? 1 : ((ExpBalanceViewModel)ViewModel).GetProgress(next));
    }
}

public sealed class ExpBalanceViewModel : BalanceViewModel
{
    readonly IRegs _regs;
    readonly Subscriptions _watched = new();

    public ExpBalanceViewModel(IBalanceView view, IRegs regs) : base(view, regs.ResolveLazy<IGameCurrencyService>(), regs.Need<ICoroutineService>())
    {
        _regs = regs;
        var registry = regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
        _watched.Add<EventHandler<RegistryChangeInfo>>(h => registry.RegistryChanged += h, h => registry.RegistryChanged -= h, (_, change) =>
        {
            if (change is { DataType: RegistryDataTypeEnum.Int, Key: nameof(RegistryKeyEnum.ExpLevelInt) }) LevelChanged?.Invoke();
        });
        // Another device may have gone further.
        _watched.Add<EventHandler>(h => registry.DataComponentChanged += h, h => registry.DataComponentChanged -= h, (_, _) => LevelChanged?.Invoke());
    }

    public event Action? LevelChanged;

    IPlayerLevelService Levels => field ??= _regs.Need<IPlayerLevelService>();
    IPopupsService Popups => field ??= _regs.Need<IPopupsService>();

    /// <summary>The progress towards a level, without the experience that is still flying to the counter.</summary>
    public float GetProgress(int level)
    {
        var progress = Levels.GetProgressInfo(level);
        return Math.Clamp((float)(Offset + progress.CurrentValue) / progress.TargetValue, 0, 1);
    }

    public void Click()
    {
        Update();
        Popups.OpenPopupByServerRequest(
            new PlayerLevelPopupId(), new PlayerLevelPopupOpenParams(new()), new(AddRule: CommandAddRuleEnum.SkipIfExists));
    }

    public override void Dispose()
    {
        _watched.Dispose();
        base.Dispose();
    }
}
