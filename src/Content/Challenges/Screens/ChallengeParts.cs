using Content.Ui.Kit;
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

    /// <summary>Tells the player what to do, in letters that can be read on any background.</summary>
    public static SceneObject Call(string textKey, Tone tone) => Texts.Fixed(textKey, Texts.White(84, tone.Outline)).With(new Breathing());
}
