using Core.UI;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Screens;
using Core.UI.Texts;
using Services.Commands;
using Services.Database.DbContext;

namespace Features.PiggyBank;

public interface IPiggyBankCTAButtonView
{
    /// <summary>Swells when the reward changes.</summary>
    Transform RewardContainer { get; }

    event Action? Clicked;

    void SetRewardInfo(string text);
    void SetTitleText(string text);
}

/// <summary>Shows on the board what the piggy bank has saved.</summary>
public sealed class PiggyBankCTAButtonView : SceneBehaviourEx, IPiggyBankCTAButtonView
{
    string? _rewardInfo;

    public required BaseButtonEx Button { get; init; }
    public required TextProxy RewardInfo { get; init; }
    public required TextProxy Title { get; init; }
    public required Transform RewardContainer { get; init; }

    /// <summary>For the template: something has come in, or all has gone out.</summary>
    public EngineEvent RewardInfoChanged { get; } = new();

    public event Action? Clicked { add => Button.Clicked += value; remove => Button.Clicked -= value; }

    public void SetRewardInfo(string text)
    {
        if (_rewardInfo is not null && _rewardInfo != text) RewardInfoChanged.Invoke();
        _rewardInfo = text;
        RewardInfo.SetText(text);
    }

    public void SetTitleText(string text) => Title.SetText(text);
}

public sealed class PiggyBankCTAButtonViewModel : IDisposable
{
    const float AttentionDurationSec = 0.52f, AttentionScale = 1.4f;

    readonly IPiggyBankService _piggyBankService;
    readonly CTAButton _button;
    IPiggyBankCTAButtonView? _view;
    Sequence? _attention;

    public PiggyBankCTAButtonViewModel(
        CTAButtonInfo info, IPiggyBankService piggyBankService, IGameUIService containers, IDatabaseService database, ILocalizationService localization,
        ILogsService logsService)
    {
        _piggyBankService = piggyBankService;
        piggyBankService.RewardChanged += OnRewardChanged;
        _button = new(info, containers, database, logsService, button =>
        {
            _view = button.Get<IPiggyBankCTAButtonView>()!;
            _view.SetTitleText(localization.Get(info.TitleLocKey));
            _view.Clicked += OnClicked;
            OnRewardChanged();
        });
    }

    public void Dispose()
    {
        _piggyBankService.RewardChanged -= OnRewardChanged;
        _button.Dispose();
    }

    void OnRewardChanged()
    {
        if (_view is null) return;
        _view.SetRewardInfo(_piggyBankService.MainRewardInfo);
        _attention?.Kill();
        _attention = new Sequence(_view.RewardContainer)
            .Append(_view.RewardContainer.ScaleTo(AttentionScale, AttentionDurationSec / 2).SetEase(Ease.InQuad))
            .Append(_view.RewardContainer.ScaleTo(1, AttentionDurationSec / 2).SetEase(Ease.OutQuad));
    }

    void OnClicked() => _piggyBankService.ScheduleOpenPiggyBankPopup(
        "PiggyBank_CTAButton", new(CommandOrderGroupEnum.GameFlow, AddRule: CommandAddRuleEnum.SkipIfExists));
}
