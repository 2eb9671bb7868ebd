using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Content.Ui.Kit;
using Content.Wording;
using Core.Animations.State;
using Core.UI.Buttons;

namespace Content.Ringroll.Cards;

/// <summary>A card that lands with its back up and turns over. Then a tap anywhere takes it.</summary>
static class OpenCardPopup
{
    const float Width = 600, Height = 820;

    /// <summary>The background and the name of each card, by its sprite.</summary>
    static readonly Dictionary<string, (Tone Tone, string NameKey)> Faces = new()
    {
        ["opencard_" + nameof(ChanceCardTypeEnum.x2)] = (Palette.Merge, "CHANCE_CARD_X2"),
        ["opencard_" + nameof(ChanceCardTypeEnum.dices)] = (Palette.Yes, "CHANCE_CARD_DICES"),
        ["opencard_" + nameof(ChanceCardTypeEnum.shield)] = (Palette.Go, "CHANCE_CARD_SHIELD"),
        ["opencard_" + nameof(ChanceCardTypeEnum.speedup)] = (Palette.Play, "CHANCE_CARD_SPEEDUP"),
    };

    public static SceneObject Build()
    {
        var anywhere = new ButtonEx();
        var shadeGroup = new CanvasGroup();
        var shade = PopupWindow.Shade(anywhere).With(shadeGroup);

        var (front, back) = (SceneObject.Ui("front").Filling(), MakeBack());
        var leaf = SceneObject.Ui("leaf").Holding(back, front).At(0, 0, Width, Height);
        var stars = new UiParticles { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 72, Spread = 420, Life = new(0.6f, 0.9f) };
        var card = SceneObject.Ui("card").Holding(SceneObject.Ui("stars").With(stars).At(0, 0, 10, 10), leaf).At(0, 60, Width, Height);

        var timeLeft = Countdown.MakeBar(out var countdown).Put(0, -500);
        var hint = Texts.Fixed("CHANCE_CARD_TAKE", Texts.White(40)).At(0, -430, 900, 56);

        var view = new OpenCardPopupView { SkipButtonView = anywhere, AutoskipView = countdown };
        view.CardIconChanged.AddListener(ShowFace(front));
        view.BecameInteractive.AddListener(() => anywhere.IsInteractive = true);
        view.BecameBlocked.AddListener(() => anywhere.IsInteractive = false);

        var group = new CanvasGroup();
        var all = SceneObject.Ui("all").With(group).Holding(card, hint, timeLeft).Filling();
        return SceneObject.Ui("popup").Filling().Holding(shade, all).With(
            view, new AnimatorProxy(), countdown, new Animator().State(Appear()).State(Hide()));

        AnimationClip Appear()
        {
            const float landed = 0.42f, upright = 0.58f;
            return new AnimationClip(nameof(AnimationNameEnum.Appear), 0.9f)
                .Do(0, () => Turn(isFaceUp: false))
                .Fade(shadeGroup, 0, 1, end: 0.2f).Fade(group, 0, 1, end: 0.1f)
                .Scale(card.Transform, 0.35f, 1, Ease.OutBack, end: landed)
                .Turn(card.Transform, new(0, 0, -16), default, Ease.OutCubic, end: landed)
                .Value(Widen, 1, 0, Ease.InQuad, landed, upright)
                .Do(upright, () => Turn(isFaceUp: true))
                .Value(Widen, 0, 1, Ease.OutBack, upright, 0.9f)
                // Only now: a finger that still taps would otherwise take the card before the player has seen it.
                .Do(0.9f, () => anywhere.IsInteractive = true)
                .Pop(hint.Transform, 0.8f, 1);
        }

        AnimationClip Hide() => new AnimationClip(nameof(AnimationNameEnum.Hide), 0.2f)
            .Fade(shadeGroup, 1, 0).Fade(group, 1, 0, Ease.InQuad).Scale(card.Transform, 1, 0.7f, Ease.InQuad);

        void Widen(float width) => leaf.Transform.LocalScale = new(width, 1, 1);

        void Turn(bool isFaceUp)
        {
            front.SetActive(isFaceUp);
            back.SetActive(!isFaceUp);
            if (!isFaceUp)
            {
                anywhere.IsInteractive = false;
                Sound.Play("ui_window_open");
                return;
            }
            Sound.Play("card_turn");
            stars.Play(10);
        }
    }

    static Action<string> ShowFace(SceneObject front)
    {
        var ground = new Panel();
        var picture = new Image();
        var name = Texts.White(76);
        front.Holding(
            SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper with { Radius = 64 } }).Filling(),
            SceneObject.Ui("ground").With(ground).Filling(36, 190, 36, 36),
            SceneObject.Ui("picture").With(picture).At(0, 76, 420, 420),
            Texts.Open("name", name).At(0.5f, 0, 0, 106, Width - 60, 110));
        return sprite =>
        {
            var (tone, nameKey) = Faces.GetValueOrDefault(sprite, (Palette.Go, ""));
            picture.Sprite = EngineHost.Current.Sprites.Find(sprite);
            ground.Style = Plates.Lit(tone, 48, 0.4f);
            name.Text = TextTables.Find(nameKey);
            name.Style = Texts.White(76, tone.Outline).Style;
        };
    }

    static SceneObject MakeBack() => SceneObject.Ui("back").Filling().Holding(
        SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper with { Radius = 64 } }).Filling(),
        SceneObject.Ui("ground").With(new Panel { Style = Plates.Lit(Palette.Merge, 48, 0.4f) }).Filling(36, 36, 36, 36),
        Pictures.Of("opencard_back").At(0, 0, 400, 400));
}
