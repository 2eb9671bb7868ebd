using Client.Gameplay.Ringroll.Screens.Navbar;
using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Visibility;

namespace Content.Ringroll.Screens;

/// <summary>The main button of the board. The ring around it fills while it is held; a full one breathes as long as the dice roll by themselves.</summary>
sealed class RollButton
{
    const float Size = 366, RingSize = 344, RingWidth = 24;

    readonly SceneObject _fullRing = Ring.Make("full ring", RingSize, RingWidth), _glint = Ring.Make("glint", RingSize - 14, 10, 0xFFF6D8);
    readonly CanvasGroup _fullRingGroup = new();

    public RollButton()
    {
        var shape = new ButtonShape(284, 276, 142, 20, 82);
        SceneObject hold = Texts.Fixed("BOARD_ROLL_HOLD", Texts.White(30, Palette.Play.Edge)),
            stop = Texts.Fixed("BOARD_ROLL_STOP", Texts.White(30, Palette.Play.Edge));
        var button = Buttons.Make(
            "roll_dice", shape, Palette.Play, Pictures.Of("dices").At(0, 66, 150, 150),
            Texts.Fixed("BOARD_ROLL", Texts.White(shape.TextSize, Palette.Play.Edge)).At(0, -38, 260, 96), hold.At(0, -94, 200, 40), stop.At(0, -94, 200, 40));
        var look = button.Get<ButtonLook>()!;
        (look.GreysOut, look.ClickSound) = (false, "");
        button.Button().PointerDownEvent.AddListener(Sound.Of("button"));

        var progress = Ring.Make("hold ring", RingSize, RingWidth);
        HoldProgress = progress.Get<Ring>()!;
        HoldProgress.Share = 0;
        // A finger that slides off the button no longer holds it.
        button.Button().PointerExitEvent.AddListener(() => HoldProgress.Share = 0);

        var breathing = new Breathing();
        var animator = new Animator()
            .State(State("normal", () => Show(isRolling: false, isLocked: false)), isDefault: true)
            .State(State("pressed", () => Show(isRolling: true, isLocked: false)))
            .State(State("normal_locked", () => Show(isRolling: false, isLocked: true)))
            .State(State("pressed_locked", () => Show(isRolling: true, isLocked: true)));
        var proxy = new AnimatorProxy();
        View = new() { Button = button.Button(), AnimatorProxy = proxy };
        View.Locked.AddListener(() =>
        {
            _fullRing.Hop(1.08f);
            Sound.Play("toggle");
        });
        (HoldText, UnHoldText) = (Shown.Of(hold), Shown.Of(stop));

        _glint.Get<Ring>()!.Share = 0.18f;
        _glint.With(new CanvasGroup(), new Glinting());

        _fullRing.With(_fullRingGroup, new Animator().State(Pulse(), isDefault: true));
        Element = SceneObject.Ui("roll")
            .With(new Panel { Style = Plates.Night with { Radius = Size / 2, RimWidth = 6, Shadow = 0.4f, ShadowDrop = 14 } }, View, proxy, animator)
            .Holding(
                Ring.Make("track", RingSize, RingWidth, Palette.NightLight).Put(0, 0), _glint.Put(0, 0), progress.Put(0, 0), _fullRing.Put(0, 0),
                button.With(breathing).Put(0, 10))
            .Sized(Size, Size);

        void Show(bool isRolling, bool isLocked)
        {
            look.IsHeldDown = isRolling;
            // Automatic rolling can be stopped at any time, so the button isn't dimmed then.
            look.IsDim = isRolling && !isLocked;
            breathing.Enabled = !isRolling;
            _fullRing.SetActive(isLocked);
            _glint.SetActive(!isRolling && !isLocked);
        }
    }

    public SceneObject Element { get; }
    public RollDiceButtonView View { get; }
    public Ring HoldProgress { get; }
    public VisibilityComponent HoldText { get; }
    public VisibilityComponent UnHoldText { get; }

    static AnimationClip State(string name, Action show) => new AnimationClip(name, 0.1f).Do(0, show);

    AnimationClip Pulse() => new AnimationClip("pulse", 1.2f).Looping()
        .Fade(_fullRingGroup, 1, 0.55f, Ease.InOutSine, end: 0.5f).Fade(_fullRingGroup, 0.55f, 1, Ease.InOutSine, 0.5f);
}
