using System.Numerics;

namespace Engine;

/// <summary>Children in one line; what is left over goes to those that are flexible.</summary>
public abstract class LineLayout : LayoutGroup
{
    bool _stretches;

    /// <summary>Across the line every child gets all the space there is.</summary>
    public bool Stretches { get => _stretches; set => Set(ref _stretches, value); }

    /// <summary>0 for a row, 1 for a column.</summary>
    private protected abstract int Along { get; }

    float? WidthOfAll => Stretches && Along == 1 && !FitsWidth ? RectTransform!.Size.X - Padding.Left - Padding.Right : null;

    protected override Vector2 MeasureContent(List<RectTransform> members)
    {
        float length = Spacing[Along] * Math.Max(0, members.Count - 1), breadth = 0;
        foreach (var member in members)
        {
            var size = SizeOf(member, WidthOfAll);
            length += size[Along];
            breadth = MathF.Max(breadth, size[1 - Along]);
        }
        return Along == 0 ? new(length, breadth) : new(breadth, length);
    }

    protected override void Arrange(List<RectTransform> members, Vector2 space)
    {
        var content = MeasureContent(members);
        float rest = space[Along] - content[Along], shares = 0;
        foreach (var member in members) shares += FlexibleOf(member);
        float place = shares > 0 ? 0 : rest * (Along == 0 ? Align.X : 1 - Align.Y);
        foreach (var member in members)
        {
            var size = SizeOf(member, WidthOfAll);
            if (shares > 0) size[Along] = MathF.Max(0, size[Along] + rest * FlexibleOf(member) / shares);
            if (Stretches) size[1 - Along] = space[1 - Along];
            float aside = (space[1 - Along] - size[1 - Along]) * Align[1 - Along];
            // A column starts at the top.
            Put(member, Along == 0 ? new(place, aside) : new(aside, space.Y - place - size.Y), size);
            place += size[Along] + Spacing[Along];
        }
    }
}

/// <summary>From left to right.</summary>
public sealed class HorizontalLayout : LineLayout
{
    private protected override int Along => 0;
}

/// <summary>From top to bottom.</summary>
public sealed class VerticalLayout : LineLayout
{
    private protected override int Along => 1;
}
