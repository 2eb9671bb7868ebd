using System.Numerics;
using Core.GameTime;
using Core.Registry;
using Core.UI;
using Core.UI.Popups;
using Engine;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Game.Tests.Core.UI;

public sealed class EffectsTests : IDisposable
{
    readonly UiGame _game = new(static catalogue => catalogue.AddTemplate("fx", "dust", static () =>
    {
        Model[] models = [new([], [])];
        return new SceneObject("dust").With(new Particles { Models = models, Burst = 5 })
            .Holding(new SceneObject("sparks").With(new Particles { Models = models, Burst = 3 }));
    }, "fx"));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AnEffectHasOneInstanceThatMovesWithEachPlay()
    {
        var pool = new ContentCatalogTemplatesPool(new("fx"), _game.Regs.Need<IDatabaseService>(), _game.Logs);
        var effects = new FxService(pool, null, _game.Logs);
        effects.Play(new("dust", new(new(1, 0, 0), Vector3.One)));
        effects.Play(new("dust", new(new(2, 0, 0), new(3))));
        effects.Play(new("none", new(default, Vector3.One)));
        _game.Host.Frames(2);
        var dust = effects.GetFx("dust").FX!;
        Assert.Single(_game.Host.Scene.Objects, static thing => thing.Name == "dust");
        var sparks = dust.Transform.Children[0].SceneObject.Get<Particles>()!;
        Assert.Equal((2f, 3f, 10, 6), (dust.Transform.Position.X, dust.Transform.LocalScale.X, dust.Pieces.Count, sparks.Pieces.Count));
        Assert.Null(effects.GetFx("none").FX);
    }

    [Fact]
    public void AScreenGoesOnByItselfUnlessItIsStopped()
    {
        var heard = new List<string>();
        var factory = new AutoskipFactory(_game.Regs.Need<IGameTimeService>());
        AutoskipModel first = factory.Create(), second = factory.Create();
        var view = SceneObject.Ui("skip").Add(new AutoskipView());
        float left = -1;
        view.TickNormalized.AddListener(share => left = share);
        view.SwitchedOn.AddListener(() => heard.Add("on"));
        view.SwitchedOff.AddListener(() => heard.Add("off"));

        view.Run(first);
        first.StartIfNotNull(1, () => heard.Add("first"));
        _game.Host.Run(0.5f);
        Assert.InRange(left, 0.4f, 0.6f);
        view.Run(second);
        second.StartIfNotNull(0, () => heard.Add("never"));
        second.StartIfNotNull(2, () => heard.Add("second"));
        _game.Host.Run(1);
        second.Stop();
        _game.Host.Run(2);
        Assert.Equal(["on", "first", "off"], heard);
    }
}
