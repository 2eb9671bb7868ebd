using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Content.Models;
using Content.Models.Merge;

namespace Content.Merge2;

/// <summary>The cells of the merge board, and what blocks them.</summary>
static class FieldTemplates
{
    /// <summary>From the surface of a cell to the middle of its item. Seen from above, the item then seems to stand on the cell.</summary>
    const float ItemHeight = 0.45f;

    /// <summary>The height at which the frame around a selected crate or wall lies.</summary>
    const float CrateHeight = 0.31f, WallHeight = -0.16f;

    public static void Register(Catalogue catalogue)
    {
        Resources.Register("Merge2/merge2_cell", static () =>
        {
            var models = new CellModels();
            return new Template("merge2_cell", () => Cell(models));
        });
        Block("unreachable", MergeField.Unreachable);
        Block("woodbox1", MergeField.NearCrate);
        Block("woodbox2", MergeField.FarCrate);
        Block("woodbox3", MergeField.IronCrate);

        void Block(string name, Func<Shape> build)
        {
            Lazy<Model> model = new(() => build().ToModel());
            catalogue.AddTemplate(
                "merge2", name, () => new SceneObject("block").With(new M2BlockView(), new ModelView { Model = model.Value, ShadowRadius = 0 }),
                "merge2_views");
        }
    }

    static SceneObject Cell(CellModels models)
    {
        SceneObject root = new("root"), frame = new("frame"), block = new("block"), content = new("content"), selection = new("selection");
        ModelView ground = new() { ShadowRadius = 0 }, dish = new() { ShadowRadius = 0 }, mark = new() { ShadowRadius = 0 };
        var grown = new SceneObject("grown").Holding(content).Transform;
        var lifted = new SceneObject("lifted").Holding(grown.SceneObject);
        lifted.Transform.LocalPosition = new(0, ItemHeight, 0);
        var view = new M2CellView
        {
            SelectionMark = selection.Transform, RootContainer = root.Transform, ContentContainer = content.Transform, BlockContainer = block.Transform,
            FrameContainer = frame.Transform, ShowDuration = 0.6f,
        };
        var stars = new Particles
        {
            Models = [models.Star], Tints = Palette.Party, Burst = 14, Size = new(0.12f, 0.22f), Speed = new(2.5f, 4.5f), Gravity = 8, Life = new(0.4f, 0.7f),
            Box = new(0.5f, 0, 0.5f),
        };
        var splinters = new Particles
        {
            Models = [models.Splinter], Burst = 10, Size = new(0.2f, 0.36f), Speed = new(2, 4), Gravity = 10, Life = new(0.4f, 0.6f),
            Box = new(0.8f, 0.2f, 0.8f),
        };
        view.Merged.AddListener(() =>
        {
            stars.Play();
            grown.ScaleTo(1, 0.4f).From(new(0.3f)).SetEase(Ease.OutBack);
        });
        return new SceneObject("merge2_cell").With(view, new CellLook(view, models, ground, dish, mark, lifted.Transform, splinters)).Holding(root.Holding(
            frame.With(ground).Holding(new SceneObject("dish").With(dish)), block, lifted, selection.Holding(new SceneObject("mark").With(mark)),
            new SceneObject("stars").With(stars), new SceneObject("splinters").With(splinters)));
    }

    sealed class CellModels
    {
        public readonly Model Light = MergeField.Cell(isLight: true).ToModel(), Dark = MergeField.Cell(isLight: false).ToModel();
        public readonly Model Selection = MergeField.Selection().ToModel(), BlockSelection = MergeField.BlockSelection().ToModel();
        public readonly Model Star = Forms.Plate(Outline.Star(5, 0.5f, 0.25f), 0.2f, 0.04f).Paint(0xFFFFFF, 0.5f).ToModel();
        public readonly Model Splinter = Forms.Box(0.9f, 0.12f, 0.25f, 0).Paint(0xE0A05C, 0.1f).ToModel();
        readonly Dictionary<(int, int), Model> _grounds = [];

        public Model Ground(int x, int z)
        {
            var edge = (EdgeAt(x), EdgeAt(z));
            if (!_grounds.TryGetValue(edge, out var ground)) _grounds[edge] = ground = MergeField.Ground(edge.Item1, edge.Item2).ToModel();
            return ground;

            static int EdgeAt(int place) => place == 0 ? -1 : place == MergeField.Cells - 1 ? 1 : 0;
        }
    }

    /// <summary>
    /// Open cells alternate between two tones. An item in a crate is smaller, and pale while its crate can't be broken yet. A crate that breaks
    /// throws splinters.
    /// </summary>
    sealed class CellLook(
        M2CellView view, CellModels models, ModelView ground, ModelView dish, ModelView mark, Transform lifted, Particles splinters) : Component
    {
        M2CellBlockLevelEnum _level;

        protected override void OnCreated() => view.Furnished.AddListener(Show);

        void Show(M2CellBlockLevelEnum level)
        {
            bool isOpen = level == M2CellBlockLevelEnum.Free;
            ground.Model = models.Ground(view.X, view.Z);
            // A block brings its own floor.
            dish.Model = !isOpen ? null : (view.X + view.Z) % 2 == 0 ? models.Light : models.Dark;
            mark.Model = isOpen ? models.Selection : models.BlockSelection;
            mark.Transform.LocalPosition = new(0, isOpen ? 0 : level == M2CellBlockLevelEnum.Unreachable ? WallHeight : CrateHeight, 0);
            lifted.LocalScale = new(isOpen ? 1 : 0.78f);
            lifted.SceneObject.GetInChildren<WorldPicture>(true)?.Color = Color.White.WithAlpha(level > M2CellBlockLevelEnum.WoodBox1 ? 0.75f : 1);
            if (isOpen && _level >= M2CellBlockLevelEnum.WoodBox1 && splinters.IsActiveAndEnabled) splinters.Play();
            _level = level;
        }
    }
}
