using System.Numerics;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.RoomBuild.UIs;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Elements;
using Core.UI.Visibility;
using Gameplay.Conditions;
using Services.Attention;

namespace Content.Ringroll.Screens;

/// <summary>What the player does on the board: roll, choose the multiplier, go to the other modes, and the settings.</summary>
sealed class BoardBar
{
    /// <summary>Of the large buttons, from the lower edge.</summary>
    const float Row = 204;

    /// <param name="blocked">Elsewhere on the screen, and deaf like the bar while a roll runs.</param>
    public BoardBar(params ReadOnlySpan<BlockableComponent> blocked)
    {
        var roll = new RollButton();
        var build = Build(out var buildMark);
        var settings = Buttons.Small("open_settings", "gear");
        settings.With(new NavButtonView { Button = settings.Button() });
        var (multiplierPlace, multiplier) = Multiplier();
        var dice = Dice(out var rechargeTime);

        SceneObject rollPlace = roll.Element.Put(0.5f, 0, 0, 260), buildPlace = build.Put(0, 0, 158, Row), settingsPlace = settings.Put(1, 1, -96, -88);
        var visibility = new Sliding(
            (settingsPlace, new(0, 300)), (buildPlace, Below), (rollPlace, Below), (dice.Put(0.5f, 0, 23, 58), Below),
            (multiplierPlace.Put(0.5f, 0, 228, 420), Below));
        View = new()
        {
            BlockableComponents = [Blockable(build), Blockable(settings), .. blocked], VisibilityComponent = visibility,
            RollButton = roll.View, HoldTextView = roll.HoldText, UnHoldTextView = roll.UnHoldText,
            MultiplierButton = multiplier.Get<NavBarButtonMediatorComponent>()!, MultiplierText = multiplier.GetInChildren<TextMediatorComponent>(true)!,
            RechargeText = rechargeTime, GoToBuildButton = build, SettingsButton = settings, GoToBuildButtonAttention = buildMark,
        };
        View.WaitForLockProgressChanged.AddListener(progress => roll.HoldProgress.Share = progress);
        Element = SceneObject.Ui("bar").With(View, visibility).Filling()
            .Holding(settingsPlace, buildPlace, rollPlace, multiplierPlace, dice);
    }

    public SceneObject Element { get; }
    public RingrollNavbarView View { get; }

    static Vector2 Below => new(0, -700);

    static SceneObject Build(out AttentionMarkViewComponent mark)
    {
        var info = Texts.Open("progress", Texts.White(30));
        var progress = Bar.Make("room", 206, 42, Palette.Gold, info).At(0, -134, 206, 42);
        var badge = Badge.Make();
        var group = new CanvasGroup { Alpha = 0 };
        mark = new() { AttentionContainerCanvasGroup = group };
        var button = Buttons.Screen("go_build", "hammer", "BOARD_BUILD", Palette.Yes)
            .Holding(progress, SceneObject.Ui("attention").With(group, mark).Holding(badge).Filling());
        var view = new GoToBuildButtonView { Button = button.Button(), AttentionMark = mark, RoomIndexText = info.Text(), ProgressPanel = progress };
        view.ProgressNormalizedChanged.AddListener(share => progress.Get<Bar>()!.Share = share);
        return button.With(view);
    }

    /// <summary>There is a choice from the second room on.</summary>
    static (SceneObject Place, SceneObject Button) Multiplier()
    {
        var shape = new ButtonShape(140, 104, 44, 12, 58);
        var text = Texts.Open("multiplier", Texts.White(shape.TextSize, 0x9A4A10)).With(new TextMediatorComponent()).Filling();
        var button = Buttons.Make("roll_multiplier", shape, Palette.Gold, text).With(new NavBarButtonMediatorComponent()).Put(0, 0);
        var condition = new ConditionComponent { ConditionConfigId = nameof(RingrollProjectConfigKeyEnum.RollMultiplierButtonEnabled) };
        condition.Passed.AddListener(() => button.SetActive(true));
        condition.NotPassed.AddListener(() => button.SetActive(false));
        return (SceneObject.Ui("multiplier place").With(condition).Holding(button).Sized(shape.Width, shape.Height), button);
    }

    /// <summary>The dice, and when the next one comes.</summary>
    static SceneObject Dice(out TextMediatorComponent rechargeTime)
    {
        var text = Texts.Open("recharge time", new Label { Size = 32, Color = Color.Of(Palette.Ink) });
        var plate = SceneObject.Ui("recharge").With(new Panel { Style = Plates.Note with { Radius = 23, RimWidth = 3, Shadow = 0 } }).Holding(text.Filling())
            .At(1, 0.5f, -54, 0, 96, 46);
        var visibility = new SimpleVisibilityComponent();
        visibility.ShownImmediate.AddListener(() => plate.SetActive(true));
        visibility.HiddenImmediate.AddListener(() => plate.SetActive(false));
        rechargeTime = new() { VisibilityComponent = visibility };
        text.With(rechargeTime);
        return Counters.Dice(320).With(visibility).Holding(plate);
    }

    /// <summary>Grey and deaf for a while, whatever else decides about the button.</summary>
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
