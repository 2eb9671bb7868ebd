using Client.Gameplay.Ringroll.Catapult.Screens;
using Client.Gameplay.Ringroll.Jail.Screens;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Containers;
using Core.UI.Elements;
using Core.UI.Fly;
using Features.Shop.Popup;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;

namespace Content.Ringroll.Screens;

/// <summary>The interface over the dice board: counters above, boosters left, offers right, actions below. The middle belongs to the board.</summary>
public static class BoardScreen
{
    /// <summary>The counters' distance from the upper edge.</summary>
    const float Top = 92;

    public static SceneObject Build()
    {
        var experience = Counters.Balance(GameCurrencyConsts.EXP, FlyAttractorTypeEnum.exp, 190).Put(0, 1, 159, -Top);
        var gold = Gold(out var goldBlockable).Put(0.455f, 1, 0, -Top);
        var keys = Counters.Balance(GameCurrencyConsts.KEY, FlyAttractorTypeEnum.key, 140).Put(0.72f, 1, 0, -Top);
        var offers = SceneObject.Ui("offers").At(1, 1, -102, -505, 160, 600).With(new VerticalLayout { Spacing = new(0, 54), Align = new(0.5f, 1) });
        offers.Add(new ContainerView { Id = ContainerIdEnum.RingrollRight, ContentRoot = offers.Transform });
        var boosters = BoosterColumn.Build().Put(0, 1, 92, -444);
        // Items of the merge board go to the corner of its button, and never to a booster: the first target takes what no other one is meant for.
        var items = SceneObject.Ui("merge items").With(new FlyAttractorComponent { Type = FlyAttractorTypeEnum.inventory }).At(1, 0, -158, 204, 0, 0);
        SceneObject jail = JailScreen.Build(), catapult = CatapultScreen.Build();
        var bar = new BoardBar(goldBlockable);

        Sliding experienceSlide = new((experience, new(-400, 0))), goldSlide = new((gold, new(0, 300)), (boosters, new(-300, 0))), keysSlide = new((keys, new(0, 300)));
        var offersSlide = new Sliding((offers, new(300, 0)));
        var experienceView = experience.Get<BalanceView>()!;
        experienceView.Visibility = experienceSlide;
        gold.Get<BalanceView>()!.Visibility = goldSlide;
        var view = new RingrollActivityScreenView
        {
            StatusPanelView = boosters.Get<StatusPanelView>()!, NavbarView = bar.View,
            GoldBalanceView = gold.Get<BalanceView>()!, ExperienceView = experienceView,
            JailView = jail.Get<JailScreenView>()!, CatapultScreenView = catapult.Get<CatapultScreenView>()!,
            GoldBalanceViewVisibilityComponent = goldSlide, KeysBalanceViewVisibilityComponent = keysSlide, OffersRightPanel = offersSlide,
        };
        return SceneObject.Ui("board screen").With(view, experienceSlide, goldSlide, keysSlide, offersSlide).Filling().Holding(
            Twilight(anchorY: 1, height: 260, 0.2f, 0), Twilight(anchorY: 0, height: 540, 0, 0.34f),
            items, boosters, offers, experience, gold, keys, bar.Element, jail, catapult);
    }

    /// <summary>A tap on it opens the shop, except while a roll runs.</summary>
    static SceneObject Gold(out BlockableComponent blockable)
    {
        var gold = Counters.Balance(GameCurrencyConsts.GOLD, FlyAttractorTypeEnum.gold, 250);
        gold.Get<Panel>()!.IsPointerTarget = true;
        var button = new ButtonEx();
        button.ClickEvent.AddListener(Sound.Of("button"));
        blockable = new();
        blockable.Blocked.AddListener(() => button.IsInteractive = false);
        blockable.Unblocked.AddListener(() => button.IsInteractive = true);
        var plus = SceneObject.Ui("plus").With(new Panel { Style = Plates.Lit(Palette.Yes, 25) with { RimWidth = 4 } })
            .Holding(Texts.Open("sign", new Label { Text = "+", Size = 46 }).At(0, 2, 50, 50)).At(1, 0.5f, -6, 0, 50, 50);
        return gold.With(button, blockable, new ShopButtonView { ShowPoint = "board" }).Holding(plus);
    }

    /// <summary>A little darkness behind the bars keeps them readable over every room.</summary>
    static SceneObject Twilight(float anchorY, float height, float above, float below)
    {
        var shade = SceneObject.Ui("twilight").With(new Panel { Style = new() { Radius = 0, Top = Color.Of(0x3A1836, above), Bottom = Color.Of(0x3A1836, below) } });
        var place = shade.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, anchorY), new(1, anchorY), new(0.5f, anchorY));
        place.SizeDelta = new(0, height);
        return shade;
    }
}
