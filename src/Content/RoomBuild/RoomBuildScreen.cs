using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Client.Gameplay.RoomBuild.Room.Views.Locks;
using Client.Gameplay.RoomBuild.UIs;
using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.Registry;
using Core.UI.Buttons;
using Core.UI.Fly;
using Features.Tutorials;
using Gameplay.Currencies;
using Gameplay.Currencies.Views;

namespace Content.RoomBuild;

/// <summary>The screen over the room: what there is to spend, how far the room is, and the one thing to do next.</summary>
static class RoomBuildScreen
{
    const float Below = -520, Above = 420;

    public static SceneObject Build()
    {
        var gold = Counters.Balance(GameCurrencyConsts.GOLD, FlyAttractorTypeEnum.gold, 300).At(0, 1, 214, -92, 300, 66);
        var keys = Keys().At(0, 1, 500, -92, 210, 66);
        var close = Buttons.Close().Put(1, 1, -104, -92);
        close.Add(new ButtonMediatorComponent());
        close.TakesHome("", FlyAttractorTypeEnum.inventory);
        SceneObject stars = Visitors.Counter(GameCurrencyConsts.EXP, FlyAttractorTypeEnum.exp).At(0, 1, 500, -92, 210, 66),
            dice = Visitors.Counter(GameCurrencyConsts.DICE, FlyAttractorTypeEnum.dice).At(0, 1, 750, -92, 210, 66),
            mergeBoard = Visitors.MergeBoard().Put(0, 1, 690, -92);
        // The counters leave room for the close button in every window.
        var counters = SceneObject.Ui("counters").With(new NarrowsToFit { Margin = 90 }).Holding(gold, keys, stars, dice, mergeBoard).At(0, 1, 0, 0, 870, 160);
        counters.RectTransform!.Pivot = new(0, 1);

        var build = BuildButton(out var buy);
        var container = Popped("build container", build.Put(0, 0));
        var reward = Texts.Rewards("complete reward", Texts.White(62));
        var complete = Popped(Buttons.Main("complete", "ROOM_COLLECT", Palette.Gold))
            .Holding(SceneObject.Ui("rewards").With(new Panel { Style = Plates.Night with { Radius = 45 } }).Holding(reward.Filling()).At(0, 148, 440, 92));
        var next = Popped(Buttons.Main("next room", "ROOM_NEXT", Palette.Go)).ExplainedBy(
            TutorialFocusTargetTypeEnum.Tutorial_Focus_Room_NextRoom, waitsWhile: static () => GlobalRegs.Regs.Need<IRoomService>().IsLastRoom);
        var previous = Popped(Buttons.Small("previous room", "arrow", Palette.Go));
        previous.Find("picture")!.Transform.LocalScale = new(-1, 1, 1);
        next.Holding(Badge.OnCall(out var nextMark));
        previous.Holding(Badge.OnCall(out var previousMark));
        var hiddenPrize = HiddenPrizePanel.Make().Put(0, 0);
        var prize = Popped("prize", hiddenPrize);
        var footer = SceneObject.Ui("footer").Holding(container.At(0.5f, 0, 0, 170, 560, 240), complete.Put(0.5f, 0, 0, 190), next.Put(0.5f, 0, 0, 190),
            previous.Put(0, 0, 104, 190), prize.At(1, 0, -150, 440, HiddenPrizePanel.Width, HiddenPrizePanel.Height)).Filling();

        var level = LevelInfo(out var index, out var name, out var inProgress, out var done);
        Sliding header = new((gold, new(0, Above)), (close, new(0, Above)), (stars, new(0, Above)), (dice, new(0, Above)), (mergeBoard, new(0, Above))),
            keysIn = new((keys, new(0, Above))), levelIn = new((level, new(0, Above + 200))),
            footerIn = new((footer, new(0, Below)));
        var levelInfo = new UIFooterComponent { VisibilityComponent = levelIn };

        var view = new RoomBuildActivityScreenView
        {
            GoldBalanceView = gold.Get<BalanceView>()!, FooterContainer = footerIn, UnlockBalanceVisibilityView = keysIn, BuildButton = buy,
            CompleteButtonView = complete.Get<ButtonMediatorComponent>()!, CompleteRewardView = Written(reward), LevelIndexTextView = Written(index),
            LevelNameTextView = Written(name), NextRoomButtonView = next.Get<ButtonMediatorComponent>()!,
            PrevRoomButtonView = previous.Get<ButtonMediatorComponent>()!, CloseButtonView = close.Get<ButtonMediatorComponent>()!,
            BuildContainerVisiblity = container.Get<UIFooterComponent>()!, LevelInfoVisibilityView = levelInfo,
            RoomRechargablePrizeVisiblity = prize.Get<UIFooterComponent>()!, HiddenPrizeView = hiddenPrize.Get<HiddenPrizeUIView>()!,
            NextRoomAttentionMark = nextMark, PrevRoomAttentionMark = previousMark,
            LevelInfoInProgressVisibilityView = inProgress.Get<UIFooterComponent>()!, LevelInfoCompleteVisibilityView = done.Get<UIFooterComponent>()!,
        };
        view.StepBuilt.AddListener(() => StayDown(buy));
        view.LastRoomShown.AddListener(Lock(next));
        header.ComeWith(view);
        complete.Button().Clicked += () =>
        {
            foreach (var waiting in (SceneObject[])[next, prize]) waiting.Get<Popping>()!.NextDelay = RoomService.FinishedRoom;
        };
        var controls = SceneObject.Ui("controls").Holding(level, counters, close, footer).Filling();
        var curtain = Curtain(view, controls);
        // They start hidden, so that they slide in the first time too.
        foreach (var part in (Sliding[])[keysIn, levelIn, footerIn]) part.SetVisible(new(new(false)));
        var find = hiddenPrize.Find("find_prize")!;
        // The whole screen is the target of the tutorial, because the button itself may appear only later, when another room is shown.
        return SceneObject.Ui("room build").With(view, header, keysIn, levelIn, footerIn, levelInfo)
            .Holding(controls, curtain).Filling()
            .ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Room_FindPrize, tap: find.Button().ExternalClick, place: find.Find("whole"));
    }

    /// <summary>
    /// Blocks all taps while one room replaces another. It becomes visible only when the old room is removed. Until then the old room stays in view,
    /// without its controls, and a comic may cover it.
    /// </summary>
    static SceneObject Curtain(RoomBuildActivityScreenView view, SceneObject controls)
    {
        CanvasGroup group = new() { Alpha = 0, BlocksPointer = false }, ofControls = new();
        // A little brighter than its gradient, like the real sky with its rings of light.
        var sky = new Panel { Color = new(1.1f, 1.1f, 1.1f), IsPointerTarget = true, GoesBeyondScreen = true };
        Tween? leaving = null, rising = null;
        view.RoomLeft.AddListener(() =>
        {
            rising?.Complete();
            group.BlocksPointer = true;
            leaving = ofControls.FadeTo(0, 0.08f);
        });
        view.RoomRemoved.AddListener(() =>
        {
            rising?.Kill();
            // The old room's sky stays until the new room is there.
            if (EngineHost.Current.World.Light is { } light) sky.Style = new() { Radius = 0, Top = light.BackdropTop, Bottom = light.BackdropBottom };
            (group.Alpha, group.BlocksPointer) = (1, true);
        });
        view.RoomEntered.AddListener(() =>
        {
            leaving?.Kill();
            ofControls.Alpha = 1;
            rising = group.FadeTo(0, 0.45f).SetEase(Ease.InQuad).OnComplete(() => group.BlocksPointer = false);
        });
        controls.With(ofControls);
        return SceneObject.Ui("curtain").With(group, sky).Filling();
    }

    /// <summary>The button that builds the next piece for gold, or opens the next lock for keys.</summary>
    static SceneObject BuildButton(out RoomBuildPurchaseByStrategyButtonView view)
    {
        var shape = ButtonShape.Main with { Height = 196, TextSize = 72 };
        SceneObject hammer = Pictures.Of("hammer").At(0, 0.5f, 58, 26, 210, 210), padlock = Pictures.Of("lock").At(0, 0.5f, 72, 10, 180, 180);
        SceneObject build = Texts.Fixed("ROOM_BUILD", Texts.White(shape.TextSize, Palette.Yes.Edge)).At(64, 36, 360, 90),
            unlock = Texts.Fixed("ROOM_UNLOCK", Texts.White(shape.TextSize, Palette.Yes.Edge)).At(64, 36, 360, 90);
        var price = Texts.White(54, Palette.Yes.Edge);
        var amount = Texts.Amount("price", price).At(64, -42, 360, 70);
        var tooDear = PurchaseButton.TooDearPlate().At(64, -42, 270, 68);
        var made = Buttons.Make("build", shape, Palette.Yes, build, unlock, tooDear, amount, hammer, padlock)
            .With(new Breathing(), PurchaseButton.WithCare(0.45f, patience: 3));

        var buy = view = new() { Button = made.Button(), VisibilityComponent = new Popping() };
        buy.PriceInfoChanged.AddListener(amount.Text().SetText);
        buy.ShowWhetherEnough(price, tooDear);
        // When nothing is left to buy, there is no price that could be too high.
        buy.PriceInfoChanged.AddListener(text => tooDear.SetActive(tooDear.ActiveSelf && text is not ""));
        buy.PurchaseSuccess.AddListener(() => made.Hop(1.08f));
        buy.PurchaseFailed.AddListener(made.Refuse);
        buy.BecomeBuildStep.AddListener(() => Show(isLock: false));
        buy.BecomeUnlockStep.AddListener(() => Show(isLock: true));
        return made.With(buy, buy.VisibilityComponent).Holding(Buttons.Whole(-30, -20, -8, -30))
            .ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Room_ButtonBuild);

        void Show(bool isLock)
        {
            hammer.SetActive(!isLock);
            build.SetActive(!isLock);
            padlock.SetActive(isLock);
            unlock.SetActive(isLock);
        }
    }

    /// <summary>Holds the button down while the new piece appears, so that the player sees it before they buy the next one.</summary>
    static void StayDown(RoomBuildPurchaseByStrategyButtonView button)
    {
        const float seconds = 0.4f;
        var look = button.SceneObject.Get<ButtonLook>()!;
        look.IsHeldDown = button.IsBusy = true;
        Tweens.After(seconds, () => look.IsHeldDown = button.IsBusy = false, button);
    }

    /// <summary>In the last room, the button is grey and a tap says why.</summary>
    static Action<bool> Lock(SceneObject next)
    {
        var (look, padlock) = (next.Get<ButtonLook>()!, Pictures.Of("lock").At(1, 1, -26, -16, 84, 84));
        next.Holding(padlock);
        return isLast =>
        {
            look.Show(isLast ? Palette.NotAvailable : look.Tone);
            next.Get<Breathing>()!.Enabled = !isLast;
            padlock.SetActive(isLast);
        };
    }

    /// <summary>The player's keys beside what the next lock asks for; a tap explains them.</summary>
    static SceneObject Keys()
    {
        var counter = Counters.Make("keys", GameCurrencyConsts.KEY, 210, out var number);
        var button = new ButtonEx();
        var balance = new BuildBlockerBalanceView
        {
            CurrencyType = GameCurrencyConsts.KEY, ButtonView = button, IsDependOnActiveBlockerCount = true, Container = counter.Transform,
        };
        counter.With(button).Holding(Buttons.Whole(-32, -22, -10, -22))
            .ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Room_KeysBalance, isToBeTapped: false);
        return Counters.Counting(counter, balance, number, FlyAttractorTypeEnum.key);
    }

    static SceneObject LevelInfo(out SceneObject index, out SceneObject name, out SceneObject inProgress, out SceneObject done)
    {
        index = Texts.Open("room index", Texts.White(56, Palette.Merge.Edge)).Filling();
        name = Texts.Open("room name", Texts.Ink(50)).At(24, 32, 460, 66);
        var text = Texts.White(32);
        var bar = Bar.Make("progress", 450, 46, Palette.Yes, Texts.Open("steps", text));
        var progress = new RoomBuildProgressView();
        progress.ProgressChanged.AddListener(steps => text.Text = steps);
        progress.ProgressNormalizedChanged.AddListener(bar.Get<Bar>()!.RiseTo);
        inProgress = Popped("in progress", bar.With(progress).Put(0, 0)).At(24, -34, 450, 46);
        done = Popped("done", Texts.Fixed("ROOM_FINISHED", Texts.Ink(40, Palette.Yes.Edge)).At(-46, 0, 300, 54), Pictures.Of("tick").At(88, 4, 60, 60))
            .At(24, -34, 450, 54);
        done.SetActive(false);
        var badge = SceneObject.Ui("number").With(new Panel { Style = Plates.Lit(Palette.Merge, 52) with { RimWidth = 8, Shadow = 0.3f } }).Holding(index);
        return SceneObject.Ui("level").With(new Panel { Style = Plates.Paper with { Radius = 56 } })
            .Holding(name, inProgress, done, badge.At(0, 0.5f, -4, 0, 104, 104)).At(0.5f, 1, 0, -250, 560, 150);
    }

    static SceneObject Popped(string name, params ReadOnlySpan<SceneObject?> content)
    {
        var popping = new Popping();
        return SceneObject.Ui(name).With(popping, new UIFooterComponent { VisibilityComponent = popping }).Holding(content);
    }

    static SceneObject Popped(SceneObject button)
    {
        var popping = new Popping();
        return button.With(popping, new ButtonMediatorComponent { VisibilityComponent = popping });
    }

    static TextMediatorComponent Written(SceneObject text) => text.Add(new TextMediatorComponent());
}
