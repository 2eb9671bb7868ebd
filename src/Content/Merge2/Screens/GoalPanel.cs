using Client.Gameplay.Merge2.UIs;
using Client.Gameplay.RoomBuild.UIs;
using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Buttons;

namespace Content.Merge2.Screens;

/// <summary>The player's current goal: its picture, the progress, and the prize. A tap shows the explanation.</summary>
public sealed class GoalPanel
{
    const float Width = 344, Height = 92;

    readonly Image _mission = new(), _prize = new();
    readonly Label _count = Texts.White(40), _words = Texts.Ink(46);
    readonly SceneObject _prizeText = Texts.Amount("prize text", Texts.White(46)), _payText = Texts.Amount("pay", Texts.White(46, Palette.Yes.Edge));
    readonly SceneObject _bar, _open;

    public GoalPanel()
    {
        _bar = Bar.Make("progress", 176, 50, Palette.Merge, Texts.Open("count", _count));
        _open = SceneObject.Ui("open").Holding(_bar.Put(0, 0)).Filling();
        Pay = Buttons.Make("get_goal", new(196, 84, 38, 12, 46), Palette.Yes, _payText.Filling(14, 0, 14)).With(new Breathing()).Put(0, 2);
        Pay.SetActive(false);
        Element = SceneObject.Ui("goal").With(new Panel { Style = Plates.Paper with { Radius = 46, RimWidth = 6, Shadow = 0.3f }, IsPointerTarget = true })
            .With(new ButtonEx()).Sized(Width, Height).Holding(
                _open, Buttons.Whole(-22, -14, -22, -14).Holding(Pay), SceneObject.Ui("mission").With(_mission).At(0, 0.5f, 38, 8, 108, 108),
                SceneObject.Ui("prize").With(_prize).At(1, 0.5f, -38, 8, 108, 108));
        Bubble = SceneObject.Ui("goal bubble").With(new Panel { Style = Plates.Note, IsPointerTarget = true }, new ButtonEx(), new Popping())
            .Holding(
                SceneObject.Ui("tip").With(new Panel { Style = Plates.Note with { Radius = 8, RimWidth = 0, Shadow = 0, Bottom = Plates.Note.Top } })
                    .At(0.5f, 1, 0, -4, 44, 44),
                Texts.Open("words", _words).At(0, 40, 420, 60),
                SceneObject.Ui("pays").With(new Panel { Style = Plates.Night with { Radius = 36 } })
                    .Holding(_prizeText.Filling()).At(0, -38, 330, 72))
            .At(0.5f, 0, 0, -120, 480, 196);
        Bubble.Find("tip")!.Transform.LocalEuler = new(0, 0, 45);
        Bubble.With(new ClosesByAnyPress { Goal = Element.RectTransform! }).SetActive(false);
    }

    public SceneObject Element { get; }

    /// <summary>The explanation. It covers other parts of the screen, so the screen places it.</summary>
    public SceneObject Bubble { get; }

    /// <summary>Takes the place of the bar when the goal is reached.</summary>
    public SceneObject Pay { get; }

    /// <summary>Makes the view that the game fills.</summary>
    public Merge2MissionPanelView Connect()
    {
        var view = new Merge2MissionPanelView
        {
            GetRewardButton = Pay.Add(new ButtonMediatorComponent()), InfoBubbleShowButtonView = Element.Add(new ButtonMediatorComponent()),
            InfoBubbleCloseButtonView = Bubble.Add(new ButtonMediatorComponent()),
            InfoBubbleVisibility = Bubble.Add(new UIFooterComponent { VisibilityComponent = Bubble.Get<Popping>() }),
            RewardFlyOriginTransform = _prize.Transform,
        };
        view.Changed.AddListener(goal =>
        {
            Show(goal.MissionSpriteId ?? "", goal.PrizeSpriteId ?? "");
            ShowProgress(goal.ProgressNormalized, goal.ProgressText ?? "");
            ShowWords(goal.MissionInfo, goal.RewardInfo);
            ShowReached(goal.IsRewardButtonVisible);
        });
        return Element.Add(view);
    }

    public void Show(string mission, string prize)
    {
        Change(_mission, mission);
        Change(_prize, prize);

        static void Change(Image picture, string name)
        {
            var sprite = EngineHost.Current.Sprites.Find(name);
            if (sprite == picture.Sprite) return;
            if (picture.Sprite is not null) picture.Transform.Pop();
            picture.Sprite = sprite;
        }
    }

    public void ShowProgress(float share, string count)
    {
        _bar.Get<Bar>()!.RiseTo(share);
        _count.Text = count;
    }

    public void ShowWords(string goal, string prize)
    {
        _words.Text = goal;
        foreach (var amount in (ReadOnlySpan<SceneObject>)[_prizeText, _payText]) amount.Text().SetText(prize);
    }

    public void ShowReached(bool isReached)
    {
        // Its holder, because the button itself breathes.
        if (isReached && !Pay.ActiveSelf) Pay.Transform.Parent!.Pop();
        _open.SetActive(!isReached);
        Pay.SetActive(isReached);
    }

    /// <summary>The explanation covers customers, so a press anywhere else closes it.</summary>
    sealed class ClosesByAnyPress : Component
    {
        public required RectTransform Goal { get; init; }

        protected override void OnUpdate(float delta)
        {
            var input = EngineHost.Current.Input;
            if (!input.WasPressed() || Goal.ScreenRect.Contains(input.Pointer) || RectTransform!.ScreenRect.Contains(input.Pointer)) return;
            SceneObject.Button().ExternalClick();
        }
    }
}
