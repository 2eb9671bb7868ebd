using System.Numerics;
using Client.Gameplay.Ringroll.Dices;
using Content.Models;
using Content.Models.Board;
using Content.Ui.Kit;
using Core.Animations.State;

namespace Content.Ringroll;

/// <summary>The dice, and the ways in which they come rolling in.</summary>
static class DiceLooks
{
    /// <summary>Height of the board's plane, on which the dice lie.</summary>
    const float Ground = -0.29f;

    static readonly Lazy<Model> Dot = new(static () => Forms.Ball(0.5f).Paint(0xFFF3E2).ToModel());

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("dice", "standard", Figure(Dice.Standard), "dice");
        catalogue.AddTemplate("dice", "gold", Figure(Dice.Golden), "dice");
        Resources.Register("Ringroll/DiceAnimator", static () => new Template("diceanimator", Thrower));
    }

    static Func<SceneObject> Figure(Func<Shape> make)
    {
        var model = new Lazy<Model>(() => Detail.At(Detail.Near, make).At(0, -0.5f, 0).ToModel());
        return () =>
        {
            var body = new SceneObject("body").With(new ModelView { Model = model.Value, GroundHeight = Ground });
            var figure = new SixSideRingrollDiceFigureView();
            figure.SizeChanged.AddListener(size => body.Transform.LocalScale = size);
            figure.OrientationChanged.AddListener(rotation => body.Transform.LocalRotation = rotation);
            return new SceneObject("die").With(figure).Holding(body);
        };
    }

    static SceneObject Thrower()
    {
        SceneObject offset = new("offset"), way = new("way"), figure = new("figure");
        Particles dust = Dust(5), trace = Dust(7);
        var left = new LeavesDust(figure.Transform, trace);
        // Stays below the die, so that the dust appears where it bounces.
        var foot = new SceneObject("foot").With(dust);
        DiceThrow[] ways = [new(-900, 200, 1.4f), new(-1080, -240, -1.8f), new(-720, 320, 0.6f), new(-990, -130, -0.8f)];
        var animator = new Animator();
        for (int i = 0; i < ways.Length; i++)
        {
            var thrown = ways[i];
            animator.State(new AnimationClip($"throw_{i}")
                .Do(0, () =>
                {
                    left.Play();
                    way.Transform.LocalEuler = new(0, ToComeOverTheTiles(offset.Transform), 0);
                })
                .Value(time => thrown.Show(time, figure.Transform, foot.Transform), 0, 1)
                .Do(DiceThrow.FirstBounce, () =>
                {
                    Sound.Play("dice");
                    dust.Play();
                })
                .Do(DiceThrow.SecondBounce, () =>
                {
                    Sound.Play("dice_bounce");
                    dust.Play();
                })
                .Do(DiceThrow.Landed, Sound.Of("dice_rest")));
        }
        var proxy = new AnimatorProxy();
        return new SceneObject("thrower")
            .With(animator, proxy, new DiceAnimatorView { OffsetContainer = offset.Transform, FigureContainer = figure.Transform, Animator = proxy })
            .Holding(offset.Holding(way.Holding(figure, foot)), new SceneObject("trace").With(trace, left));
    }

    /// <summary>
    /// How far to turn a throw, in degrees, so that it leads from the far side of the board to the place where the die will lie. From anywhere else it would
    /// go through houses and the token.
    /// </summary>
    static float ToComeOverTheTiles(Transform landing)
    {
        const float mostAside = 50;
        var (place, ahead) = (landing.LocalPosition, Vector3.Transform(Vector3.UnitZ, landing.LocalRotation));
        if (MathF.Abs(place.X) + MathF.Abs(place.Z) < 0.1f) return 0;
        float aside = MathF.IEEERemainder(float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z) - MathF.Atan2(place.X, place.Z)), 360);
        return aside * (mostAside / 180 - 1);
    }

    static Particles Dust(int burst) => new()
    {
        Models = [Dot.Value], Tints = [Color.Of(0xFFF3E2), Color.Of(0xFFE0B8), Color.Of(0xE8D0F0)], Burst = burst, Size = new(0.07f, 0.15f),
        Speed = new(1.2f, 2.6f), Life = new(0.35f, 0.6f),
    };
}
