using Content.Ui.Kit;
using Features.Offers;
using Features.PiggyBank;

namespace Content.Ui.Offers;

/// <summary>Starter pack and piggy bank: their windows, and their buttons at the edge of the board.</summary>
static class OfferTemplates
{
    /// <summary>The upper edge of the roll button, without its rim. All that is sold lies above it, so that one tap too many buys nothing.</summary>
    public const float RollButton = 340;

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("popups", "offer_starterpack", BuildStarterPack, "popups");
        catalogue.AddTemplate("popups", "piggybank", BuildPiggyBank, "popups");
        catalogue.AddTemplate("buttons", "Offer_CTAButton_StarterPack", BuildStarterPackButton, "offers_cta_button_view");
        catalogue.AddTemplate("buttons", "PiggyBank_CTA_ButtonView", BuildPiggyBankButton, PiggyBankConsts.ButtonLabel);
    }

    static SceneObject BuildStarterPack()
    {
        var window = new StarterPackWindow();
        return window.Make(new StarterPackPopupView
        {
            BuyButton = window.BuyButton, CloseButton = window.CloseButton, BuyButtonText = window.Price,
            ProfitInfoText = window.Profit, ProfitInfoContainer = window.ProfitGroup, RewardItemViews = window.Rewards,
        });
    }

    static SceneObject BuildPiggyBank()
    {
        var window = new PiggyBankWindow();
        var view = new PiggyBankPopupView
        {
            BuyButton = window.BuyButton, CloseButton = window.CloseButton, BuyButtonText = window.Price,
            RewardDescription = window.Description, RewardItemViews = [window.Reward],
        };
        view.FullnessChanged.AddListener(window.ShowFilling);
        view.Emptied.AddListener(window.Slim);
        return window.Make(view);
    }

    static SceneObject BuildStarterPackButton()
    {
        var made = SideButton.Make("starter pack", "offer");
        var button = made.Get<SideButton>()!;
        return made.With(new OfferCTAButtonView { Button = button.Button, TimeRemaining = button.Info, Title = button.Title });
    }

    static SceneObject BuildPiggyBankButton()
    {
        var made = SideButton.Make("piggy bank", "pig");
        var button = made.Get<SideButton>()!;
        var view = new PiggyBankCTAButtonView { Button = button.Button, RewardInfo = button.Info, Title = button.Title, RewardContainer = button.Tag };
        view.RewardInfoChanged.AddListener(Sound.Of("piggy"));
        return made.With(view);
    }
}
