using System.Numerics;

namespace Engine;

/// <summary>Cells of one size in rows, from the upper left. A last row that is not full follows <see cref="LayoutGroup.Align"/>.</summary>
public sealed class GridLayout : LayoutGroup
{
    Vector2 _cell = new(100);
    int _columns;

    public Vector2 Cell { get => _cell; set => Set(ref _cell, value); }

    /// <summary>0: as many as the width holds.</summary>
    public int Columns { get => _columns; set => Set(ref _columns, value); }

    protected override Vector2 MeasureContent(List<RectTransform> members)
    {
        int columns = Math.Min(ColumnsIn(RectTransform!.Size.X - Padding.Left - Padding.Right), Math.Max(1, members.Count));
        return Extent(columns, (members.Count + columns - 1) / columns);
    }

    protected override void Arrange(List<RectTransform> members, Vector2 space)
    {
        int columns = ColumnsIn(space.X), rows = (members.Count + columns - 1) / columns;
        float top = space.Y - (space.Y - Extent(columns, rows).Y) * (1 - Align.Y);
        for (int i = 0; i < members.Count; i++)
        {
            int row = i / columns, inRow = Math.Min(columns, members.Count - row * columns);
            float left = (space.X - Extent(inRow, 1).X) * Align.X;
            Put(members[i], new(left + i % columns * (Cell.X + Spacing.X), top - Cell.Y - row * (Cell.Y + Spacing.Y)), Cell);
        }
    }

    int ColumnsIn(float width) => Columns > 0 ? Columns : Math.Max(1, (int)((width + Spacing.X + 0.01f) / MathF.Max(1, Cell.X + Spacing.X)));

    Vector2 Extent(int columns, int rows) => new(
        columns * Cell.X + Math.Max(0, columns - 1) * Spacing.X, rows * Cell.Y + Math.Max(0, rows - 1) * Spacing.Y);
}
