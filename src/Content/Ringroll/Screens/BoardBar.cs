using System.Numerics;
using Client.Gameplay.Merge2.UIs;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.RoomBuild.UIs;
using Content.Story.Tutorials;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Buttons;
using Core.UI.Elements;
using Core.UI.Fly;
using Features.GameTasks;
using Features.Tutorials;
using Gameplay.Conditions;
using Services.Attention;

namespace Content.Ringroll.Screens;

/// <summary>What the player does on the board: roll, choose the multiplier, go to the other modes, and the settings.</summary>
sealed class BoardBar
{
    /// <summary>Height of the large buttons above the lower edge.</summary>
    const float Row = 204;

    /// <param name="blocked">Other parts of the screen that are blocked, like the bar, during a roll.</param>
    public BoardBar(params ReadOnlySpan<BlockableComponent> blocked)
    {
        var roll = new RollButton();
        roll.Element.ExplainedBy(
            TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_ButtonRollDice,
            tap: static () => RingrollActivity.Instance.RequestRollDice(nameof(DiceRollPointEnum.DiceRollManually), new()), isRound: true);
        var build = Build(out var buildMark);
        var merge = Way("go_merge2", ButtonShape.Screen, Palette.Merge, "merge", 190, "BOARD_MERGE", out var mergeMark,
            TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_ButtonGoToMerge2,
            static (button, why) => new GoToMerge2NavBarButtonView { Button = button, NotAvailableButton = why });
        // Items that have no target of their own fly to the first one of this kind. It has to be this button, not a booster.
        var items = merge.Add(new FlyAttractorComponent { Type = FlyAttractorTypeEnum.inventory });
        items.CoinArrived.AddListener(_ => merge.Hop());
        var tasks = Tasks(out var tasksMark);
        var settings = Buttons.Small("open_settings", "gear");
        settings.With(new OpenSettingsButtonView { Button = settings.Button() });
        var (multiplierPlace, multiplier) = Multiplier();
        var dice = Dice(out var rechargeTime);

        SceneObject rollPlace = roll.Element.Put(0.5f, 0, 0, 260), settingsPlace = Placed(settings).Put(1, 1, -96, -88);
        var buildPlace = Shy(build, Down, out var buildBlockable).Put(0, 0, 158, Row);
        var mergePlace = Shy(merge, Down, out var mergeBlockable).Put(1, 0, -158, Row);
        var tasksPlace = Shy(tasks, new(206, -154), out var tasksBlockable).Put(0.5f, 0, -246, 424);
        var visibility = new Sliding(
            (settingsPlace, new(0, 300)), (buildPlace, Below), (rollPlace, Below), (mergePlace, Below), (dice.Put(0.5f, 0, 23, 58), Below),
            (tasksPlace, Below), (multiplierPlace.Put(0.5f, 0, 228, 420), Below));
        View = new()
        {
            BlockableComponents = [buildBlockable, mergeBlockable, tasksBlockable, Blockable(settings), .. blocked], VisibilityComponent = visibility,
            RollButton = roll.View, HoldTextView = roll.HoldText, UnHoldTextView = roll.UnHoldText,
            MultiplierButton = multiplier.Get<MultiplierNavBarMediatorButtonView>()!, MultiplierText = multiplier.GetInChildren<TextMediatorComponent>(true)!,
            RechargeText = rechargeTime, GoToBuildButton = build, GoToMerge2Button = merge, SettingsButton = settings,
            GoToBuildButtonAttention = buildMark, GoToMerge2ButtonAttention = mergeMark,
            TasksButton = tasks.Get<GameTasksButtonView>()!, TasksButtonAttention = tasksMark,
        };
        View.WaitForLockProgressChanged.AddListener(progress => roll.HoldProgress.Share = progress);
        Element = SceneObject.Ui("bar").With(View, visibility).Filling()
            .Holding(settingsPlace, buildPlace, mergePlace, tasksPlace, rollPlace, multiplierPlace, dice);
    }

    public SceneObject Element { get; }
    public RingrollNavbarView View { get; }

    static Vector2 Below => new(0, -700);

    /// <summary>So far that only the pictures of the buttons can still be seen at the edge.</summary>
    static Vector2 Down => new(0, -190);

    static SceneObject Build(out AttentionMarkViewComponent mark)
    {
        var info = Texts.Open("progress", Texts.White(30));
        var progress = Bar.Make("room", 206, 42, Palette.Gold, info).At(0, -134, 206, 42);
        var button = Buttons.Screen("go_build", "hammer", "BOARD_BUILD", Palette.Yes).Holding(progress, Badge.OnCall(out mark));
        var view = new GoToBuildButtonView { Button = button.Button(), RoomIndexText = info.Text(), ProgressPanel = progress };
        view.ProgressNormalizedChanged.AddListener(share => progress.Get<Bar>()!.Share = share);
        return button.With(view).Holding(Whole()).ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_ButtonGoToBuild);
    }

    static SceneObject Whole() => Buttons.Whole(-18, -22, -18, -40);

    /// <summary>A button to another part of the game. Until that is available, the button is grey and has a padlock, and a tap says why.</summary>
    static SceneObject Way(string name, ButtonShape shape, Tone tone, string picture, float size, string textKey, out AttentionMarkViewComponent mark,
        TutorialFocusTargetTypeEnum tutorial, Func<BaseButtonEx, BaseButtonEx, NavButtonView> makeView)
    {
        bool isPaper = tone == Palette.Paper;
        var caption = Texts.Fixed(textKey, isPaper ? Texts.Ink(shape.TextSize) : Texts.White(shape.TextSize, tone.Outline));
        var button = Buttons.Make(
            name, shape, tone, Pictures.Of(picture).At(0, shape.Height * 0.2f, size, size),
            caption.At(0, shape.Height * -0.3f, shape.Width - 12, shape.TextSize * 1.3f));
        var padlock = Pictures.Of("lock").At(1, 1, -18, -14, 72, 72);
        var why = SceneObject.Ui("not available").With(new TouchArea(), new ButtonEx()).Filling();
        var attention = Badge.OnCall(out mark);
        var view = makeView(button.Button(), why.Button());
        view.Available.AddListener(() => Show(true));
        view.NotAvailable.AddListener(() => Show(false));
        Show(true);
        return button.With(view).Holding(Whole().Holding(why), padlock, attention).ExplainedBy(tutorial);

        void Show(bool isAvailable)
        {
            padlock.SetActive(!isAvailable);
            why.SetActive(!isAvailable);
            // No attention mark on a button that can't be used yet.
            attention.SetActive(isAvailable);
        }
    }

    static SceneObject Tasks(out AttentionMarkViewComponent mark)
    {
        SceneObject loading = Loading(), completed = Completed();
        return Way("OpenGameTasks", new(150, 132, 46, 12, 34), Palette.Paper, "task", 116, "BOARD_TASKS", out mark,
            TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_ButtonOpenTasks, (button, why) =>
        {
            var view = new GameTasksButtonView { Button = button, NotAvailableButton = why, LoadingIcon = loading.Get<CanvasGroup>()! };
            view.Completed.AddListener(() => completed.SetActive(true));
            view.NotCompleted.AddListener(() => completed.SetActive(false));
            return view;
        }).Holding(loading, completed);
    }

    /// <summary>A spinner, shown while the tasks are loading.</summary>
    static SceneObject Loading()
    {
        var ring = Ring.Make("ring", 84, 14).Put(0, 0);
        ring.Get<Ring>()!.Share = 0.7f;
        ring.Add(new Animator().State(new AnimationClip("turn").Looping().Turn(ring.Transform, Vector3.Zero, new(0, 0, -360), Ease.Linear), isDefault: true));
        return SceneObject.Ui("tasks loading").With(new CanvasGroup { Alpha = 0, BlocksPointer = false }).Holding(ring).At(0, 22, 84, 84);
    }

    static SceneObject Completed()
    {
        var tick = Pictures.Of("tick").At(34, 8, 76, 76);
        tick.Name = "tasks completed";
        tick.SetActive(false);
        return tick;
    }

    /// <summary>The player can choose a multiplier from the second room on.</summary>
    static (SceneObject Place, SceneObject Button) Multiplier()
    {
        var shape = new ButtonShape(140, 104, 44, 12, 58);
        var text = Texts.Open("multiplier", Texts.White(shape.TextSize, Palette.Gold.Outline)).With(new TextMediatorComponent()).Filling();
        var button = Buttons.Make("roll_multiplier", shape, Palette.Gold, text).With(new MultiplierNavBarMediatorButtonView())
            .ExplainedBy(TutorialFocusTargetTypeEnum.Tutorial_Focus_Ringroll_ButtonRollMultiplier).Put(0, 0);
        var condition = new ConditionComponent { ConditionConfigId = nameof(RingrollProjectConfigKeyEnum.RollMultiplierButtonEnabled) };
        condition.Passed.AddListener(() => button.SetActive(true));
        condition.NotPassed.AddListener(() => button.SetActive(false));
        return (SceneObject.Ui("multiplier place").With(condition).Holding(button).Sized(shape.Width, shape.Height), button);
    }

    /// <summary>The dice, and when the next one comes.</summary>
    static SceneObject Dice(out TextMediatorComponent rechargeTime)
    {
        var text = Texts.Open("recharge time", Texts.Ink(32));
        var plate = SceneObject.Ui("recharge").With(new Panel { Style = Plates.Note with { Radius = 23, RimWidth = 3, Shadow = 0 } }).Holding(text.Filling())
            .At(1, 0.5f, -54, 0, 96, 46);
        rechargeTime = new() { VisibilityComponent = Shown.Of(plate) };
        text.With(rechargeTime);
        return Counters.Dice(320).Holding(plate);
    }

    /// <summary>Lets the button slide below the edge or behind the roll button during a roll. It can't be pressed then.</summary>
    static SceneObject Shy(SceneObject button, Vector2 way, out BlockableComponent blockable)
    {
        var group = new CanvasGroup();
        blockable = new();
        blockable.Blocked.AddListener(() => group.IsInteractable = false);
        blockable.Unblocked.AddListener(() => group.IsInteractable = true);
        return Placed(button.With(group, blockable, new StepsBack(blockable, way)));
    }

    /// <summary>Puts the button into a holder. The screen switches the holder on and off; the button keeps its own switch.</summary>
    static SceneObject Placed(SceneObject button)
    {
        var size = button.RectTransform!.SizeDelta;
        return SceneObject.Ui("place").Sized(size.X, size.Y).Holding(button.Put(0, 0));
    }

    /// <summary>Greys the button out during a roll, without touching the button's own switch.</summary>
    static BlockableComponent Blockable(SceneObject button)
    {
        var (group, look) = (new CanvasGroup(), button.Get<ButtonLook>()!);
        var blockable = new BlockableComponent();
        blockable.Blocked.AddListener(() =>
        {
            group.IsInteractable = false;
            look.Show(Palette.NotAvailable);
        });
        blockable.Unblocked.AddListener(() =>
        {
            group.IsInteractable = true;
            look.Show(look.Tone);
        });
        button.With(group, blockable);
        return blockable;
    }
}
