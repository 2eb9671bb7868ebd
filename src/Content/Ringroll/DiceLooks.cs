using Client.Gameplay.Ringroll.Dices;
using Content.Models;
using Content.Models.Board;
using Content.Ui.Kit;
using Core.UI.Animations;

namespace Content.Ringroll;

/// <summary>The dice, and the ways in which they come rolling in.</summary>
static class DiceLooks
{
    /// <summary>Of the board's plane, on which they lie.</summary>
    const float Ground = -0.29f;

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
        SceneObject offset = new("offset"), figure = new("figure");
        var dust = new Particles
        {
            Models = [Forms.Ball(0.5f).Paint(0xFFF3E2).ToModel()], Tints = [Color.Of(0xFFF3E2), Color.Of(0xFFE0B8), Color.Of(0xE8D0F0)],
            Burst = 5, Size = new(0.07f, 0.15f), Speed = new(1.2f, 2.6f), Life = new(0.35f, 0.6f),
        };
        // Below the die wherever it bounces.
        var foot = new SceneObject("foot").With(dust);
        DiceThrow[] ways = [new(-900, 200, 1.4f), new(-1080, -240, -1.8f), new(-720, 320, 0.6f), new(-990, -130, -0.8f)];
        var animator = new Animator();
        for (int i = 0; i < ways.Length; i++)
        {
            var way = ways[i];
            animator.State(new AnimationClip($"throw_{i}")
                .Value(time => way.Show(time, figure.Transform, foot.Transform), 0, 1)
                .Do(DiceThrow.FirstBounce, () =>
                {
                    Sound.Play("dice");
                    dust.Play();
                })
                .Do(DiceThrow.SecondBounce, dust.Play));
        }
        var proxy = new AnimatorProxy();
        return new SceneObject("thrower")
            .With(animator, proxy, new DiceAnimatorView { OffsetContainer = offset.Transform, FigureContainer = figure.Transform, Animator = proxy })
            .Holding(offset.Holding(figure, foot));
    }
}
