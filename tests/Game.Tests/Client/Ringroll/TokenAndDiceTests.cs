using System.Numerics;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Dices;
using Core.Coroutines;
using Core.Logging;
using Core.RandomValues;
using Engine;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

public sealed class TokenAndDiceTests : IDisposable
{
    readonly RunningGame _game = new();

    public TokenAndDiceTests() => _game.Get<IProjectConfigService>().RegisterDefaultValues(RingrollConsts.DEFAULT_CONFIGS);

    IProfileService Profile => _game.Get<IProfileService>();

    [Fact]
    public void DiceComeToRestShowingWhatWasDrawn()
    {
        var dice = MakeDice(out var container);
        _game.Host.Frames(2);
        for (int first = 1; first <= 6; first++)
        {
            int second = 7 - first, finished = 0;
            dice.RunDiceAnimation(new(1, 0.5f, [first, second], () => new(4, 3, 0), () => finished++));
            _game.Host.Run(1.45f);
            Assert.Equal(0, finished);
            _game.Host.Run(0.1f);
            Assert.Equal(1, finished);

            var figures = Figures(container);
            Assert.Equal([first, second], figures.Select(FaceOnTop));
            // On the table, a die's size apart at least, a good third of the way from the token to the middle.
            Assert.All(figures, figure => Assert.Equal(container.Position.Y, figure.Position.Y, 0.01f));
            Assert.InRange(Vector3.Distance(figures[0].Position, figures[1].Position), 0.95f, 1.05f);
            Assert.Equal(4 * 0.64f, (figures[0].Position.X + figures[1].Position.X) / 2, 0.01f);
        }

        dice.LookForNow = DiceViewTypeEnum.gold;
        _game.Host.Frames(2);
        Assert.Equal(["gold", "gold"], Figures(container).Select(figure => figure.Parent!.SceneObject.Name));
        Assert.Equal([6, 1], Figures(container).Select(FaceOnTop));
        Assert.Equal(DiceViewTypeEnum.standard, Profile.GetProfileComponent<DiceProfileComponent>().ViewType);
        dice.HideDices();
        Assert.All(Figures(container), figure => Assert.True(figure.Position.Y > 50));
    }

    [Fact]
    public void TheTokenWearsItsLookAndStandsOnSpringsInAHurry()
    {
        var container = Resources.Load<Template>("Ringroll/Actor/ActorContainer")!.Make().Get<IActorContainerView>()!;
        var token = new RingrollActorViewController(Profile, Pool("actor"), _game.Get<IInventoryService>(), container);
        var saved = Profile.GetProfileComponent<RingrollActorProfileComponent>();
        Assert.Equal(["actor_gold"], Shown());

        saved.SetViewType(ActorVariantEnum.helmet);
        saved.SetViewType("none");
        saved.SetViewType("helmet");
        Assert.Equal(["helmet"], Shown());
        Assert.Equal(0, HeightAboveGround(), 0.001f);

        _game.Get<IInventoryService>().TryChangeItemCount("speedup", 1, out _, "test");
        Assert.Equal(["helmet", "jumper_gold"], Shown());
        Assert.InRange(HeightAboveGround(), 0.2f, 0.5f);
        token.SetActorVisible(false);
        Assert.Empty(Shown());
        token.SetActorVisible(true);
        _game.Get<IInventoryService>().TryChangeItemCount("speedup", -1, out _, "test");
        Assert.Equal(["helmet"], Shown());
        Assert.Equal(0, HeightAboveGround(), 0.001f);

        float HeightAboveGround() => token.ActorView!.ThisTransform!.Position.Y - container.ThisTransform!.Position.Y;

        IEnumerable<string> Shown()
        {
            _game.Host.Frames(3);
            return container.CenterContainer.Children.Where(child => child.SceneObject.ActiveInTree).Select(child => child.SceneObject.Name).Order();
        }
    }

    [Fact]
    public void ATokenThatIsTappedJumps()
    {
        _game.Host.Run(3);
        var token = _game.Get<IRingrollActivity>().ActorViewController;
        var figure = token.ActorView!.ThisTransform!.Children[0];
        Assert.Equal(0, figure.LocalPosition.Y);
        _game.Host.TapWorld(token.ActorContainerView.CenterContainer.Position);
        _game.Host.Run(0.25f);
        Assert.InRange(figure.LocalPosition.Y, 0.3f, 0.6f);
        _game.Host.Run(1);
        Assert.Equal(0, figure.LocalPosition.Y);
    }

    [Theory]
    [InlineData(5, 5, 3, "helmet")]
    [InlineData(5, 6, 9, "actor_gold")]
    public void OfTwoSavedTokensTheNewerOneCounts(int revisionA, int revisionB, int slot, string look)
    {
        var merged = (RingrollActorProfileComponent)Saved(ActorVariantEnum.helmet, 3, revisionA).Merge(
            new(Saved(ActorVariantEnum.helmet, 3, revisionA), Saved(ActorVariantEnum.actor_gold, 9, revisionB), default, default));
        Assert.Equal((slot, look), (merged.SlotIndex, merged.Variant.ToString()));

        static RingrollActorProfileComponent Saved(ActorVariantEnum look, int slot, int revision)
        {
            var saved = new RingrollActorProfileComponent(look) { SlotIndex = slot };
            while (saved.Revision < revision) saved.IncrementRevision();
            return saved;
        }
    }

    RingrollDicesController MakeDice(out Transform container)
    {
        container = new SceneObject("dice").Transform;
        return new(
            new KeyedConfigProxy<DiceViewConfig>(nameof(RingrollProjectConfigKeyEnum.DiceView), _game.Get<IProjectConfigService>()), Profile, Pool("dice"),
            container, Resources.Load<Template>("Ringroll/DiceAnimator")!, _game.Get<IRandomService>(), _game.Get<ICoroutineService>());
    }

    ContentCatalogTemplatesPool Pool(string label) => new(
        new(label), _game.Get<IDatabaseService>(), _game.Get<ILogsService>());

    static Transform[] Figures(Transform container) =>
        [.. container.Children.Select(die =>
            die.SceneObject.Get<IDiceAnimatorView>()!.FigureContainer.Children.Last().SceneObject.GetInChildren<ModelView>()!.Transform)];

    /// <summary>Read from the model's rotation, not from the die's own state.</summary>
    static int FaceOnTop(Transform body)
    {
        (int Face, Vector3 Side)[] faces =
            [(1, Vector3.UnitY), (6, -Vector3.UnitY), (2, Vector3.UnitX), (5, -Vector3.UnitX), (3, -Vector3.UnitZ), (4, Vector3.UnitZ)];
        return faces.Single(face => Vector3.Transform(face.Side, body.Rotation).Y > 0.999f).Face;
    }

    public void Dispose() => _game.Dispose();
}
