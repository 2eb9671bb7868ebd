using System.Numerics;

namespace Content.Ui.DailyBonus;

/// <summary>Rows of equal tiles, and the last one across the whole width below them.</summary>
sealed class CalendarLayout : LayoutGroup
{
    const int Columns = 4;

    public required Vector2 Cell { get; init; }
    public required float LastHeight { get; init; }

    protected override Vector2 MeasureContent(List<RectTransform> members)
    {
        int rows = Rows(members);
        return new(Columns * Cell.X + (Columns - 1) * Spacing.X, rows * (Cell.Y + Spacing.Y) + LastHeight);
    }

    protected override void Arrange(List<RectTransform> members, Vector2 space)
    {
        float left = (space.X - MeasureContent(members).X) / 2;
        for (int i = 0; i < members.Count - 1; i++)
            Put(members[i], new(left + i % Columns * (Cell.X + Spacing.X), space.Y - Cell.Y - i / Columns * (Cell.Y + Spacing.Y)), Cell);
        if (members.Count > 0) Put(members[^1], new(left, 0), new(space.X - 2 * left, LastHeight));
    }

    static int Rows(List<RectTransform> members) => (members.Count - 1 + Columns - 1) / Columns;
}
