using Client.Gameplay.Merge2.Merge2Field.Views;
using Content.Models;
using Content.Models.Merge;

namespace Content.Merge2;

/// <summary>The cells of the merge board, and what blocks them.</summary>
static class FieldTemplates
{
    public static void Register(Catalogue catalogue)
    {
        Lazy<Model> cell = new(static () => MergeField.Cell(isLight: true).ToModel()), selection = new(static () => MergeField.Selection().ToModel());
        Resources.Register("Merge2/merge2_cell", () => new Template("merge2_cell", () => Cell(cell.Value, selection.Value)));
        Block("unreachable", MergeField.Unreachable);
        Block("woodbox1", MergeField.NearCrate);
        Block("woodbox2", MergeField.FarCrate);
        Block("woodbox3", MergeField.IronCrate);

        void Block(string name, Func<Shape> build)
        {
            Lazy<Model> model = new(() => build().ToModel());
            catalogue.AddTemplate("merge2", name, () => new SceneObject("block").With(new M2BlockView(), new ModelView { Model = model.Value }), "merge2_views");
        }
    }

    static SceneObject Cell(Model cell, Model selection)
    {
        SceneObject root = new("root"), frame = new("frame"), block = new("block"), content = new("content"), mark = new("selection");
        var view = new M2CellView
        {
            SelectionMark = mark.Transform, RootContainer = root.Transform, ContentContainer = content.Transform, BlockContainer = block.Transform,
            FrameContainer = frame.Transform, ShowDuration = 0.6f,
        };
        return new SceneObject("merge2_cell").With(view)
            .Holding(root.Holding(frame.With(new ModelView { Model = cell }), block, content, mark.With(new ModelView { Model = selection })));
    }
}
