using Client.Gameplay.Ringroll.FieldCover;
using Content.Models.Board;
using Content.Models.Merge;
using Content.Ui.Kit;

namespace Content.Ringroll.Slots;

/// <summary>The tiles in the middle of the board.</summary>
public static class CoverTiles
{
    const string Name = "ringroll_cell_cover";

    /// <summary>The tiles' upper side lies in the plane of the board, on which the dice roll.</summary>
    const float Height = -0.01f;

    public static void Register(Catalogue catalogue)
    {
        var models = new Dictionary<(int Column, int Row), Model>();
        catalogue.AddTemplate("ringroll", Name, () => Build(models), Name);
    }

    static SceneObject Build(Dictionary<(int Column, int Row), Model> models)
    {
        var body = new ModelView { ShadowRadius = 0 };
        SceneObject moving = new("moving"), seen = new("seen");
        var tile = new RingrollCellCoverView { Container = moving.Transform, ViewContainer = seen.Transform, PushOffset = new(0, -0.1f, 0) };
        tile.Pushed.AddListener(Sound.Of("tile_tap"));
        var shape = new SceneObject("tile").With(body);
        shape.Transform.LocalPosition = new(0, Height, 0);
        return new SceneObject("tile").With(tile, new ByPlace(body, models)).Holding(moving.Holding(seen.Holding(shape)));
    }

    /// <summary>The tone of a tile depends on its place.</summary>
    sealed class ByPlace(ModelView body, Dictionary<(int Column, int Row), Model> models) : Component
    {
        protected override void OnStart()
        {
            // Each lies over a cell of the merge board.
            var place = ((int)MathF.Round(Transform.LocalPosition.X / MergeField.Pitch), (int)MathF.Round(Transform.LocalPosition.Z / MergeField.Pitch));
            if (!models.TryGetValue(place, out var model)) models[place] = model = Table.CoverTile(place.Item1, place.Item2).ToModel();
            body.Model = model;
        }
    }
}
