using Client.Gameplay.Ringroll.Catapult.Screens;
using Client.Gameplay.Ringroll.Jail.Screens;
using Client.Gameplay.Ringroll.Screens;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Elements;
using Core.UI.Fly;
using Core.UI.Screens;
using Features.Shop.Popup;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;
using Services.Store.Products;

namespace Content.Ringroll.Screens;

/// <summary>The interface over the dice board: counters above, boosters left, offers right, actions below. The middle belongs to the board.</summary>
public static class BoardScreen
{
    /// <summary>The counters' distance from the upper edge.</summary>
    const float Top = 92;

    public static SceneObject Build()
    {
        var experience = ExperienceCounter.Make().With(new FadesAtSide()).Put(0, 1, 32 + ExperienceCounter.Width / 2, -Top);
        var gold = Gold(out var goldBlockable).Put(0.46f, 1, 0, -Top);
        var keys = Counters.Balance(GameCurrencyConsts.KEY, FlyAttractorTypeEnum.key, 172).Put(0.735f, 1, 0, -Top);
        SceneObject visitors = Visitors(out var offersBlockable), offers = SceneObject.Ui("offers").At(1, 1, -104, -494, 160, 624).Holding(visitors);
        var boosters = BoosterColumn.Build().With(new FadesAtSide()).Put(0, 1, 92, -444);
        SceneObject jail = JailScreen.Build(), catapult = CatapultScreen.Build();
        var bar = new BoardBar(goldBlockable, offersBlockable);

        Sliding experienceSlide = new((experience, new(-400, 0))), goldSlide = new((gold, new(0, 300)), (boosters, new(-300, 0)));
        Sliding keysSlide = new((keys, new(0, 300))), offersSlide = new((offers, new(300, 0)));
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
            Twilight.Behind(keysSlide, Twilight.Above(260, 0.2f), Twilight.Below(540, 0.34f)),
            boosters, offers, experience, gold, keys, bar.Element, jail, catapult);
    }

    /// <summary>Offers and the like, at the right edge. They leave during a roll, when the camera comes near.</summary>
    static SceneObject Visitors(out BlockableComponent blockable)
    {
        blockable = new();
        var column = SceneObject.Ui("visitors").With(
            new VerticalLayout { Spacing = new(0, 34), Align = new(0.5f, 1) }, blockable, new StepsBack(blockable, new(260, 0)),
            new FadesAtSide()).At(0, 0, 160, 624);
        return column.With(new ContainerView { Id = ContainerIdEnum.RingrollRight, ContentRoot = column.Transform });
    }

    /// <summary>A tap on it opens the shop, except during a roll.</summary>
    static SceneObject Gold(out BlockableComponent blockable)
    {
        var gold = Counters.Balance(GameCurrencyConsts.GOLD, FlyAttractorTypeEnum.gold, 250);
        gold.Get<Panel>()!.IsPointerTarget = true;
        var (button, look) = (new ButtonEx(), new Panel { IsPointerTarget = true });
        button.ClickEvent.AddListener(Sound.Of("button"));
        blockable = new();
        blockable.Blocked.AddListener(() => Show(isOpen: false));
        blockable.Unblocked.AddListener(() => Show(isOpen: true));
        Show(isOpen: true);
        var plus = SceneObject.Ui("plus").With(look)
            .Holding(Texts.Open("sign", new Label { Text = "+", Size = 46 }).At(0, 2, 50, 50)).At(1, 0.5f, -6, 0, 50, 50);
        return gold.With(button, blockable, new ShopButtonView { ShowPoint = "board", First = ShopProductGroupEnum.Gold }).Holding(plus);

        void Show(bool isOpen)
        {
            button.IsInteractive = isOpen;
            look.Style = Plates.Lit(isOpen ? Palette.Yes : Palette.NotAvailable, 25) with { RimWidth = 4 };
        }
    }
}
