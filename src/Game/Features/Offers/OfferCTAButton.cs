using Core.UI;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Screens;
using Core.UI.Texts;
using Services.Commands;
using Services.Database.DbContext;

namespace Features.Offers;

public interface IOfferCTAButtonView
{
    event Action? Clicked;

    void SetTimeLeft(string timeLeft);
    void SetTitleText(string text);
}

/// <summary>Shows on the board how long an offer lasts.</summary>
public sealed class OfferCTAButtonView : SceneBehaviourEx, IOfferCTAButtonView
{
    public required BaseButtonEx Button { get; init; }
    public required TextProxy TimeRemaining { get; init; }
    public required TextProxy Title { get; init; }

    public event Action? Clicked { add => Button.Clicked += value; remove => Button.Clicked -= value; }

    public void SetTimeLeft(string timeLeft) => TimeRemaining.SetText(timeLeft);
    public void SetTitleText(string text) => Title.SetText(text);
}

public sealed class OfferCTAButtonViewModel : IDisposable
{
    readonly string _offerId;
    readonly IOffersService _offersService;
    readonly IGameTimeService _gameTime;
    readonly CTAButton _button;
    IOfferCTAButtonView? _view;

    public OfferCTAButtonViewModel(
        string offerId, CTAButtonInfo info, IOffersService offersService, IGameUIService containers, IDatabaseService database, IGameTimeService gameTime,
        ILocalizationService localization, ILogsService logsService)
    {
        (_offerId, _offersService, _gameTime) = (offerId, offersService, gameTime);
        gameTime.OneScaledSecondTicked += ShowTimeLeft;
        _button = new(info, containers, database, logsService, button =>
        {
            _view = button.Get<IOfferCTAButtonView>()!;
            _view.SetTitleText(localization.Get(info.TitleLocKey));
            _view.Clicked += OnClicked;
            ShowTimeLeft(0);
        });
    }

    public void Dispose()
    {
        _gameTime.OneScaledSecondTicked -= ShowTimeLeft;
        _button.Dispose();
    }

    void ShowTimeLeft(float seconds)
    {
        var offer = _offersService.GetOfferModel(_offerId)!;
        // It may have ended on another device.
        if (offer.State == OfferStateEnum.Completed) Dispose();
        else _view?.SetTimeLeft(offer.RemainingTimeBeautyText);
    }

    void OnClicked() => _offersService.RequestOpenOfferPopup(_offerId, "Offer_CTAButtonClicked", new(AddRule: CommandAddRuleEnum.SkipIfExists));
}
