using Content.Ui.Kit;
using Core.Patterns.Mediators;
using Core.UI.Fly;
using Gameplay.Currencies;

namespace Content.Challenges.Screens;

/// <summary>What the screens of all little games on the board have in common.</summary>
static class ChallengeParts
{
    public const float Top = 92;

    public static SceneObject Gold() => Counters.Balance(GameCurrencyConsts.GOLD, FlyAttractorTypeEnum.gold, 290).Put(0.5f, 1, 14, -Top);

    public static SceneObject Help() => Buttons.Small("help", "help", Palette.Go).Put(1, 1, -96, -Top);

    /// <summary>A number over its name, on a dark plate with a picture at its left end.</summary>
    public static SceneObject Fact(string name, string picture, string textKey, Label number) => SceneObject.Ui(name)
        .With(new Panel { Style = Plates.Night with { Radius = 40 } })
        .Holding(
            Pictures.Of(picture).At(0, 0.5f, 34, 6, 112, 112), Texts.Open("number", number).Filling(88, 46, 14, 8),
            Texts.Fixed(textKey, Texts.White(32, colour: 0xFFE27A)).At(0.5f, 0, 38, 32, 190, 44))
        .Sized(286, 124);

    /// <summary>
    /// The factor of the roll: "with x20". The prizes beside the tag already contain it. A bare "x20" would promise twenty times as much.
    /// </summary>
    public static SceneObject Factor(out TextMediatorComponent text)
    {
        var times = Texts.Open("times", Texts.White(50, Palette.Play.Edge));
        var tag = SceneObject.Ui("multiplier")
            .With(
                new Panel { Style = Plates.Tag(Palette.Play, 40) },
                new HorizontalLayout { Spacing = new(10, 0), Padding = new(26, 0, 26, 0), FitsWidth = true })
            .Holding(
                Texts.Fixed("CHALLENGE_WITH", Texts.White(36, Palette.Play.Edge)).Sized(68, 80),
                times.With(new LayoutElement { FitsText = true }).Sized(0, 80))
            .Sized(0, 80);
        tag.Transform.LocalEuler = new(0, 0, -4);
        text = tag.Add(new TextMediatorComponent { TextProxy = times.Text(), VisibilityComponent = Shown.Of(tag) });
        return tag;
    }

    /// <summary>Tells the player what to do, in letters that can be read on any background.</summary>
    public static SceneObject Call(string textKey, Tone tone) => Texts.Fixed(textKey, Texts.White(84, tone.Outline)).With(new Breathing());
}
