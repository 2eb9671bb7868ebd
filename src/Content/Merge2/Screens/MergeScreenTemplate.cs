using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.UIs;
using Client.Gameplay.RoomBuild.UIs;
using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Fly;
using Core.UI.Visibility;
using Features.Tutorials;

namespace Content.Merge2.Screens;

/// <summary>Builds the merge board's screen and the view through which the game uses it.</summary>
static class MergeScreenTemplate
{
    const float Away = 300, FarAway = 700, ToTheSide = 1200;

    public static SceneObject Build()
    {
        var screen = new MergeScreen();
        screen.Exit.TakesHome("merge dice", FlyAttractorTypeEnum.dice).TakesHome("merge keys", FlyAttractorTypeEnum.key);
        screen.Help.With(new TutorialButtonView { TutorialId = TutorialIdEnum.Tutorial_Info_Merge2, ShowPoint = "merge board", Button = screen.Help.Button() });
        screen.Goal.Element.ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Merge2_Mission);
        screen.LevelProgress.ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Merge2_LevelProgress, isToBeTapped: false);
        screen.Item.Info.ExplainedBy(
            TutorialFocusTargetTypeEnum.Tutorial_Focus_Merge2_ContentInfo, waitsWhile: static () => IsItemExplained() || IsLevelDone());
        screen.NextLevel.ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Merge2_NextLevel, waitsWhile: IsCustomerWaiting);
        // These tutorials only explain the buttons: they must not ask the player to give an item away.
        foreach (var (button, tutorial) in ((SceneObject, TutorialFocusTargetTypeEnum)[])
            [(screen.Item.Store, TutorialFocusTargetTypeEnum.Tutorial_Focus_Merge2_ContentRemove),
             (screen.Item.Sell, TutorialFocusTargetTypeEnum.Tutorial_Focus_Merge2_ContentSell)])
            button.ExplainedBy(tutorial, isToBeTapped: false, waitsWhile: static () => IsItemExplained() || IsLevelDone() || IsCustomerWaiting());
        var overview = Overview(out var closeOverview);
        Sliding exit = new((screen.Exit, new(0, Away))), shelf = new((screen.Shelf, new(0, -FarAway))) { IsBackdrop = true },
            wall = new((screen.Wall, new(0, FarAway)), (screen.LeftWall, new(-ToTheSide, 0)), (screen.RightWall, new(ToTheSide, 0))) { IsBackdrop = true },
            header = new((screen.Goal.Element, new(0, Away)), (screen.Gold, new(0, Away)), (screen.Help, new(0, Away)));
        screen.Wall.With(wall);
        screen.Item.Info.Holding(Badge.OnCall(out var mark));
        var view = new Merge2ActivityScreenView
        {
            LevelIndexView = Written(screen.LevelProgress, "index"), LevelProgressTextView = Written(screen.LevelProgress, "count"),
            LevelProgressVisibleComponent = Part(screen.LevelProgress, Shown.Of(screen.LevelProgress)),
            NextLevelButtonView = screen.NextLevel.Add(new ButtonMediatorComponent { VisibilityComponent = Shown.Of(screen.NextLevel, screen.Celebration) }),
            RemoveContentButtonView = Button(screen.Item.Store), SellContentButtonView = Button(screen.Item.Sell),
            OpenContentInfoButtonView = Button(screen.Item.Info), ContentInfoAttentionMarkView = mark, CloseContentInfoButtonView = closeOverview,
            ExitButtonView = screen.Exit.Add(new CloseButtonMediatorComponent { VisibilityComponent = exit }),
            HelpButtonView = screen.Help.Add(new ButtonMediatorComponent()), ContentInfoPanelView = overview.Get<Merge2ContentInfoPanelView>()!,
            OrdersPanelView = Orders(screen.Orders, wall), DropsPanelView = screen.Stock.Connect(), MissionPanelView = screen.Goal.Connect(),
            OperationsPanelView = Part(screen.Item.Element), NavbarPanelView = Part(screen.Shelf, shelf), GameplayAreaView = screen.Area.RectTransform!,
            HeaderVisibilityView = header,
        };
        view.LevelProgressChanged.AddListener(screen.ShowProgress);
        view.SelectedItemChanged.AddListener(screen.Item.Show);
        view.EverybodyServed.AddListener(screen.Served.SetActive);
        var celebration = screen.Celebration.Add(new CanvasGroup { Alpha = 0 });
        view.EnterStarted.AddListener(() => celebration.FadeTo(1, 0.3f));
        view.ExitStarted.AddListener(() => celebration.FadeTo(0, 0.3f));
        var carried = new Carried();
        view.CarriedItemChanged.AddListener(carried.Show);
        view.ItemLeft.AddListener(flight => Flying.Start(flight, screen.Element));
        // They start hidden, so that they slide in the first time too.
        foreach (var part in (Sliding[])[exit, wall, shelf, header]) part.SetVisible(new(new(false)));
        return screen.Element.With(view).Holding(carried.Element, overview);
    }

    static bool IsItemExplained() => M2Activity.Instance.IsSelectionExplained;
    static bool IsLevelDone() => M2Activity.Instance.IsCurrentLevelCompleted;

    /// <summary>
    /// Selling an item or going to the next level can cost the player the reward of an order that is ready. So tutorials about these wait.
    /// </summary>
    static bool IsCustomerWaiting() => M2Activity.Instance.OrdersController.HasAnyOrderReady;

    static OrdersPanelView Orders(SceneObject row, VisibilityComponent wall)
    {
        var card = SceneObject.Repeatable(OrderCard.Make);
        card.SetActive(false);
        row.Holding(card);
        return row.Add(new OrdersPanelView { OrderViews = [card.Get<OrderView>()!], VisibilityComponent = wall });
    }

    static SceneObject Overview(out ButtonMediatorComponent close)
    {
        var tile = SceneObject.Repeatable(static () =>
        {
            var made = ChainTile.Make();
            var parts = made.Get<ChainTile>()!;
            var view = new Merge2ContentInfoItemView
            {
                NextArrow = parts.Arrow, Content = parts.Item, SelectionMarker = parts.Marker, QuestionMark = parts.Question, ClaimGroup = parts.Takes,
                SellReward = parts.Sells, SellRewardText = parts.SellReward, DiscoverRewardText = parts.DiscoveryReward, ClaimButton = parts.TakeButton,
            };
            view.ContentTypeChanged.AddListener(item => parts.Picture.Sprite = parts.Outline.Sprite = EngineHost.Current.Sprites.Find(item));
            return made.With(view);
        });
        var window = new ChainWindow(tile);
        close = window.CloseButton.SceneObject.Add(new ButtonMediatorComponent());
        window.BackgroundButton.ClickEvent.AddListener(window.CloseButton.ExternalClick);
        return window.Element.With(new Merge2ContentInfoPanelView
        {
            ContentItemViews = [tile.Get<Merge2ContentInfoItemView>()!], VisibilityComponent = window.Visibility,
        });
    }

    static TextMediatorComponent Written(SceneObject place, string name) => place.Find(name)!.Add(new TextMediatorComponent());
    static ButtonMediatorComponent Button(SceneObject button) => button.Add(new ButtonMediatorComponent { VisibilityComponent = Shown.Of(button) });

    static UIFooterComponent Part(SceneObject part, VisibilityComponent? visibility = null) =>
        part.Add(new UIFooterComponent { VisibilityComponent = visibility });
}
