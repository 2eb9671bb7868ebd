using Content.Ui.Chapters;
using Content.Ui.DailyBonus;
using Content.Ui.Flying;
using Content.Ui.Levels;
using Content.Ui.Notices;
using Content.Ui.Offers;
using Content.Ui.Popups;
using Content.Ui.Rewards;
using Content.Ui.Screens;
using Content.Ui.Shop;
using Content.Ui.Tasks;
using Content.Ui.Tooltips;

namespace Content.Ui;

/// <summary>The templates of the interface that belong to no game mode.</summary>
public static class UiContent
{
    public static void Register()
    {
        PopupsRoot.Register();
        Resources.Register("GDPR/ConsentWIndow", static () => new Template("consent", ConsentWindow.Build));
        ScreensRoot.Register();
        var catalogue = EngineHost.Current.Catalogue;
        TooltipTemplates.Register(catalogue);
        FlyTemplates.Register(catalogue);
        catalogue.AddTemplate("notices", "notification_banner", NotificationBanner.Build, "notices");
        catalogue.AddTemplate("popups", "settings", SettingsPopup.Build, "popups");
        catalogue.AddTemplate("popups", "info", InfoPopup.Build, "popups");
        catalogue.AddTemplate("popups", "gettingrewards", RewardsPopup.Build, "popups");
        catalogue.AddTemplate("popups", "shop", ShopPopup.Build, "popups");
        catalogue.AddTemplate("popups", "gametasks", TasksPopup.Build, "popups");
        catalogue.AddTemplate("popups", "playerlevel", LevelsPopup.Build, "popups");
        OfferTemplates.Register(catalogue);
        catalogue.AddTemplate("popups", "dailybonus", DailyBonusPopup.Build, "popups");
        catalogue.AddTemplate("popups", "feedback", FeedbackWindow.Build, "popups");
        catalogue.AddTemplate("popups", "forceupdate", ForceUpdateWindow.Build, "popups");
        catalogue.AddTemplate("popups", "chapters", ChaptersPopup.Build, "popups");
        catalogue.AddTemplate("popups", "nointernet", NoInternetPopup.Build, "popups");
    }
}
