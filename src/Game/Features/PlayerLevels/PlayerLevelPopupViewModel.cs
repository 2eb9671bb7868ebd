using Core.UI.Localization;
using Core.UI.Popups;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;

namespace Features.PlayerLevels;

[JsonByName]
public enum ExpLevelPopupStateEnum
{
    CheckState = 0,
    NotEnough_Enter = 1,
    NotEnough_Waiting = 2,
    Reward_Enter = 3,
    RewardClick_Waiting = 4,
    Reward_Clicked = 5,
    Reward_Receiving = 6,
    NextLevelSwitch_Enter = 7,
    NextLevel_Switching = 8,
}

public enum ExpLevelPurchaseRequestPointEnum
{
    ExpLevelPopup = 0,
}

/// <summary>Takes one step in each frame: look how far the player is, offer the level, open it, go on to the next.</summary>
public sealed class PlayerLevelPopupViewModel(
    PopupContainerViewModel container, IExpLevelPopupView view, IRegs regs, ILogsService logsService, IEventBus eventBus)
    : PopupViewModel(container, view, logsService, eventBus)
{
    const float RewardFlight = 1;

    readonly IPlayerLevelService _levels = regs.Need<IPlayerLevelService>();
    readonly KeyedConfigProxy<ExpLevelPopupConfig> _config = regs.Config<ExpLevelPopupConfig>(PlayerLevelProjectConfigKeyEnum.ExpLevelPopupConfig);
    ExpLevelPopupStateEnum _state;

    /// <summary>The next level, or the last one when there is no other.</summary>
    int LevelInFocus => _levels.CanBeReached(_levels.NextLevel) ? _levels.NextLevel : _levels.CurrentLevel;

    IProfileService Profile => field ??= regs.Need<IProfileService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();

    /// <summary>Does the same as the button. Nothing happens if no reward is waiting.</summary>
    public void GetRewards()
    {
        if (_state == ExpLevelPopupStateEnum.RewardClick_Waiting) _state = ExpLevelPopupStateEnum.Reward_Clicked;
    }

    protected override void InitImpl()
    {
        view.GetRewardClicked += GetRewards;
        view.Tick += _ => Step();
    }

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        _state = ExpLevelPopupStateEnum.CheckState;
        Profile.GetProfileComponent<RegistryProfileComponent>().ChangeInt(nameof(RegistryKeyEnum.PlayerLevelViewEnabledBool), 1);
    }

    void Step()
    {
        switch (_state)
        {
            case ExpLevelPopupStateEnum.CheckState:
                ShowStages();
                _state = _levels.HasRewardToGet ? ExpLevelPopupStateEnum.Reward_Enter : ExpLevelPopupStateEnum.NotEnough_Enter;
                break;
            case ExpLevelPopupStateEnum.NotEnough_Enter:
                view.SetRewardButtonActive(false);
                _state = ExpLevelPopupStateEnum.NotEnough_Waiting;
                break;
            case ExpLevelPopupStateEnum.Reward_Enter:
                view.SetRewardButtonActive(true);
                _state = ExpLevelPopupStateEnum.RewardClick_Waiting;
                break;
            case ExpLevelPopupStateEnum.Reward_Clicked:
                _state = ExpLevelPopupStateEnum.Reward_Receiving;
                view.SetRewardButtonActive(false);
                view.PlayRewardOpenAnimation(_levels.NextLevel, _config.Config.OpenAnimLength, BuyLevel);
                break;
            case ExpLevelPopupStateEnum.NextLevelSwitch_Enter:
                _state = ExpLevelPopupStateEnum.NextLevel_Switching;
                ShowProgress();
                view.FocusAtCurrentLevel(LevelInFocus, _config.Config.LevelsSwitchDuration, () => _state = ExpLevelPopupStateEnum.CheckState);
                break;
        }
    }

    void BuyLevel() => _levels.LevelUp(
        nameof(ExpLevelPurchaseRequestPointEnum.ExpLevelPopup),
        new(() => _state = ExpLevelPopupStateEnum.NextLevelSwitch_Enter, _ => _state = ExpLevelPopupStateEnum.CheckState), RewardFlight);

    /// <summary>Shows the player's level, the next one and those after it; at the highest level, the last ones that the player has earned.</summary>
    void ShowStages()
    {
        int next = _levels.NextLevel, current = Math.Max(next - 1, 0), count = _config.Config.StagesCountToRender;
        bool isHighest = !_levels.CanBeReached(next);
        var stages = isHighest
            ? Enumerable.Range(0, next).TakeLast(count)
            : Enumerable.Range(current, count).TakeWhile(level => level <= next || _levels.CanBeReached(level));
        view.Rebuild([.. stages.Select(level => new PlayerLevelViewModel(level, _levels, regs))], LevelInFocus);
        ShowProgress();
    }

    void ShowProgress() => view.SetProgressInfo(
        _levels.CanBeReached(_levels.NextLevel)
            ? _levels.GetProgressInfo(_levels.NextLevel).ProgressPrettyString
            : Localization.Get("PLAYERLEVEL_HIGHEST"));
}
