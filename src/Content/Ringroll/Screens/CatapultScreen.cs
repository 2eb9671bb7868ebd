using Client.Gameplay.Ringroll.Catapult.Screens;
using Content.Ui.Kit;
using Content.Ui.Offers;

namespace Content.Ringroll.Screens;

/// <summary>The part of the board's screen that is shown while the token flies.</summary>
public static class CatapultScreen
{
    const float Width = 760, Height = 540;

    public static SceneObject Build()
    {
        var time = Texts.Open("time", Texts.Ink(120));
        var offer = PriceLine.Make("CATAPULT_LAND_NOW", out var amount);
        var skip = PurchaseButton.Make("catapult_skip", ButtonShape.Main, Palette.Gold, Pictures.Of("gold").At(0, 0.5f, 84, 4, 104, 104));
        var panel = SceneObject.Ui("plate").With(new Panel { Style = Plates.Paper, IsPointerTarget = true }).Holding(
            Texts.Fixed("CATAPULT_FLYING", Texts.White(72, Palette.Go.Edge)).At(0, 196, Width - 60, 80),
            Flyer().At(-196, 76, 144, 144), time.At(76, 92, 400, 140),
            offer.At(0, -22, Width - 60, 56), skip.Put(0, -136))
            .At(0.5f, 0, 0, OfferTemplates.RollButton + 300, Width, Height);

        var whole = SceneObject.Ui("catapult").Filling();
        var sky = new CanvasGroup();
        var view = new CatapultScreenView
        {
            SkipButton = skip.Purchase(), VisibilityComponent = new RisingPanel { Panel = panel.RectTransform!, Whole = whole, Beside = sky },
        };
        view.TimeElapsedChanged.AddListener(time.Text().SetText);
        view.AmountChanged.AddListener(amount.SetText);
        return whole.With(view, view.VisibilityComponent).Holding(panel, SceneObject.Ui("sky").With(sky).Filling().Holding(Passing()));
    }

    /// <summary>Every now and then the token tumbles across the screen below its upper edge, small, as if far away.</summary>
    static SceneObject Passing()
    {
        // Until it begins to pass, it waits beside the screen, even the widest.
        const float beside = 700;
        var picture = Pictures.Of("actor_gold").At(0.5f, 1, -beside, 0, 120, 120);
        var place = picture.RectTransform!;
        return picture.With(new FadesAtSide(), new Animator().State(
            new AnimationClip("pass", 7).Looping()
                .Value(x => place.AnchoredPosition = place.AnchoredPosition with { X = x }, -beside, beside, Ease.Linear, 0.3f, 0.62f)
                .Values(y => place.AnchoredPosition = place.AnchoredPosition with { Y = y }, Ease.InOutSine, -380, -380, -280, -200, -380, -380)
                .Value(angle => place.LocalEuler = new(0, 0, angle), 0, -900, Ease.Linear, 0.3f, 0.62f)
                .Do(0.37f, Sound.Of("catapult_pass")),
            isDefault: true));
    }

    /// <summary>Shows the token, which is out of sight on the board.</summary>
    static SceneObject Flyer()
    {
        var picture = Pictures.Of("actor_gold");
        return picture.With(new Animator().State(
            new AnimationClip("drift", 2.8f).Looping()
                .Values(angle => picture.Transform.LocalEuler = new(0, 0, angle), Ease.InOutSine, -16, 14, -16)
                .Values(size => picture.Transform.LocalScale = new(size), Ease.InOutSine, 1, 0.92f, 1, 0.92f, 1),
            isDefault: true));
    }
}
