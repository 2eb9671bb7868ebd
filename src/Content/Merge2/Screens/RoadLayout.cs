using System.Numerics;

namespace Content.Merge2.Screens;

/// <summary>Lays out tiles in rows that run to the right and to the left in turn, so that each tile is next to the one before.</summary>
sealed class RoadLayout : LayoutGroup
{
    const int Columns = 3;

    static readonly Vector2 Cell = new(ChainTile.Width, ChainTile.Height);

    protected override Vector2 MeasureContent(List<RectTransform> members)
    {
        int rows = (members.Count + Columns - 1) / Columns;
        return new(Columns * (Cell.X + Spacing.X) - Spacing.X, rows * (Cell.Y + Spacing.Y) - Spacing.Y);
    }

    protected override void Arrange(List<RectTransform> members, Vector2 space)
    {
        for (int i = 0; i < members.Count; i++)
        {
            int row = i / Columns, way = row % 2 == 0 ? 1 : -1, column = way > 0 ? i % Columns : Columns - 1 - i % Columns;
            Put(members[i], new(column * (Cell.X + Spacing.X), space.Y - Cell.Y - row * (Cell.Y + Spacing.Y)), Cell);
            bool isTurn = i % Columns == Columns - 1;
            members[i].SceneObject.Get<ChainTile>()?.PointTo(isTurn ? 0 : way, isTurn ? Spacing.Y : Spacing.X);
        }
    }
}
