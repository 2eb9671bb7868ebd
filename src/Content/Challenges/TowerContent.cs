using Client.Gameplay.Tower;
using Content.Challenges.Screens;
using Content.Models;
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
        catalogue.AddTemplate("challenges", "TowerUI", static () => new TowerScreen().Element, "tower_ui");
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
        var board = new SceneObject("board").With(new ModelView { Model = Loaf.Board().ToModel(), ShadowRadius = 2.7f, GroundHeight = -Loaf.BoardHeight });
        return new SceneObject("tower").With(
            new TowerView
            {
                SlicesContainer = slices.Transform, Board = board.Transform, TopLayerPoint = top.Transform, SliceBreadFx = crumbs.Get<Particles>()!,
                SliceBreadPerfectFx = [.. corners.Select(static corner => corner.Get<Particles>()!)],
                SliceParticlesCounts = new() { Ranges = [new(new(0, 0.7f), (6, 10)), new(new(0.7f, 1.4f), (9, 14)), new(new(1.4f, 9), (12, 20))] },
            }).Holding(board, slices, top, crumbs).Holding(corners);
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
        // Neat towers have many of one size.
        System.Numerics.Vector3 built = default;
        view.SizeChanged.AddListener(size =>
        {
            if (size != built) look.Model = Loaf.Slice(size.X, size.Z).Scale(1, size.Y / Loaf.Height, 1).ToModel();
            built = size;
        });
        return new SceneObject("bread").With(look, view);
    }
}
