using System.Numerics;
using Client.Gameplay.Tower;
using Content.Challenges.Screens;
using Content.Models;
using Content.RoomBuild;
using Content.Ui.Kit;
using Loaf = Content.Models.Challenges.Tower;

namespace Content.Challenges;

/// <summary>The tower of bread: board, slices and what flies around when they are cut.</summary>
static class TowerContent
{
    const string Slices = "tower_slice_container";

    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        catalogue.AddTemplate("challenges", "tower_view", Tower, "tower");
        catalogue.AddTemplate("challenges", Slices, Container, "tower");
        catalogue.AddTemplate("challenges", "bread_slice_view", Slice, "tower_slice_view");
        catalogue.AddTemplate("challenges", "TowerUI", TowerScreen.Build, "tower_ui");
    }

    static SceneObject Tower()
    {
        SceneObject slices = new("slices"), top = new("top"), crumbs = new("crumbs");
        crumbs.Add(new Particles { Models = [Loaf.Crumb().ToModel()], Size = new(0.06f, 0.15f), Speed = new(1, 2.6f), Life = new(0.4f, 0.8f) });
        var corners = Enumerable.Range(0, 4).Select(static _ => new SceneObject("corner").With(new Particles
        {
            Models = [Forms.Ball(0.5f).Paint(0xFFFFFF, 0.4f, 0.6f).ToModel()], Tints = Palette.Party, Burst = 7, Size = new(0.08f, 0.18f), Speed = new(2, 3.6f),
            Life = new(0.4f, 0.7f),
        })).ToArray();
        var (light, confetti) = (Light(), new SceneObject("confetti").With(Confetti()));
        var board = new SceneObject("board").With(new ModelView { Model = Loaf.Board().ToModel(), ShadowRadius = 2.7f, GroundHeight = -Loaf.BoardHeight });
        var view = new TowerView
        {
            SlicesContainer = slices.Transform, Board = board.Transform, TopLayerPoint = top.Transform, SliceBreadFx = crumbs.Get<Particles>()!,
            SliceBreadPerfectFx = [.. corners.Select(static corner => corner.Get<Particles>()!)],
            SliceParticlesCounts = new() { Ranges = [new(new(0, 0.7f), (6, 10)), new(new(0.7f, 1.4f), (9, 14)), new(new(1.4f, 9), (12, 20))] },
        };
        view.PerfectSliced.AddListener(() => Shine(light, corners[0].Transform.Position, corners[^1].Transform.Position));
        view.Finished.AddListener(confetti.Get<Particles>()!.Play);
        view.Finished.AddListener(Sound.Of("tower_finished"));
        return new SceneObject("tower").With(view).Holding(board, slices, top.Holding(confetti), crumbs, light).Holding(corners);
    }

    /// <summary>Shines between two slices that fit exactly.</summary>
    static SceneObject Light()
    {
        var light = new SceneObject("light").With(new ModelView { Model = Forms.Box(1, 1, 1, 0).Paint(0xFFD23C, 0, 0.9f).ToModel(), ShadowRadius = 0 });
        light.SetActive(false);
        return light;
    }

    /// <summary>Lets the light come out on all sides between two slices, and go back in.</summary>
    /// <param name="corner">One of the lower corners of the slice.</param>
    /// <param name="opposite">The corner farthest from that.</param>
    static void Shine(SceneObject light, Vector3 corner, Vector3 opposite)
    {
        const float seconds = 0.5f, reach = 0.22f, height = 0.08f;
        var size = corner - opposite;
        light.SetActive(true);
        light.Transform.Position = (corner + opposite) / 2;
        Tweens.Value(0, 1, seconds, share =>
        {
            float strength = MathF.Sin(MathF.PI * MathF.Sqrt(share));
            light.Transform.LocalScale = new(size.X + 2 * reach * strength, height * strength, size.Z + 2 * reach * strength);
        }, light).SetEase(Ease.Linear).OnComplete(() => light.SetActive(false));
    }

    /// <summary>For a high tower, when the run ends.</summary>
    static Particles Confetti()
    {
        var confetti = RoomEffects.Burst();
        (confetti.Burst, confetti.Size, confetti.Speed, confetti.Gravity) = (70, new(0.14f, 0.26f), new(4, 8.5f), 8);
        (confetti.Life, confetti.Box) = (new(1.1f, 1.8f), new(1.6f, 0.2f, 1.6f));
        return confetti;
    }

    static SceneObject Container()
    {
        var holder = new SceneObject("slice");
        var box = new BoxCollider();
        var body = new FallingBody { GroundHeight = -Loaf.BoardHeight };
        return new SceneObject(Slices) { Layer = Layers.Of("tower") }
            .With(box, body, new TowerSliceContainerView { BoxCollider = box, Body = body, Container = holder.Transform }).Holding(holder);
    }

    static SceneObject Slice()
    {
        var look = new ModelView { GroundHeight = -Loaf.BoardHeight };
        var view = new TowerSliceView();
        // Slices are pooled. In a neat tower many have the same size, and can keep their model.
        Vector3 built = default;
        view.SizeChanged.AddListener(size =>
        {
            if (size != built) look.Model = Loaf.Slice(size.X, size.Z).Scale(1, size.Y / Loaf.Height, 1).ToModel();
            built = size;
        });
        return new SceneObject("bread").With(look, view);
    }
}
