namespace Core.UI.Layout;

/// <summary>Packs items of different widths into rows: each goes to the first row that has room for it.</summary>
public sealed class MultiGrid : SceneBehaviourEx
{
    readonly List<MultiGridRow> _rows = [];

    /// <summary>Made by <see cref="SceneObject.Repeatable"/>, below the element that holds all rows, and switched off.</summary>
    public required SceneObject RowTemplate { get; init; }

    public void AddItem(MultiGridItem item) => GetRowForItem(item).TryAddItem(item);

    public MultiGridRow GetRowForItem(MultiGridItem item)
    {
        if (_rows.Find(row => row.IsEnoughSlots(item.MultiGridSize)) is { } fitting) return fitting;
        var made = RowTemplate.Clone();
        made.SetActive(true);
        var added = made.Get<MultiGridRow>() ?? throw new InvalidOperationException($"The row template \"{RowTemplate.Name}\" is no row.");
        _rows.Add(added);
        return added;
    }
}

public sealed class MultiGridRow : SceneBehaviourEx
{
    int _usedSlots;

    public required int MaxItemsCount { get; init; }

    public bool IsEnoughSlots(int size) => _usedSlots + size <= MaxItemsCount;

    public bool TryAddItem(MultiGridItem item)
    {
        if (!IsEnoughSlots(item.MultiGridSize)) return false;
        _usedSlots += item.MultiGridSize;
        item.SetParent(Transform);
        return true;
    }
}

public sealed class MultiGridItem : SceneBehaviourEx
{
    /// <summary>How many slots of a row it takes.</summary>
    public required int MultiGridSize { get; init; }

    /// <summary>Gives it its share of the row's width.</summary>
    public void Init() => SceneObject.GetOrAdd<LayoutElement>().Flexible = MultiGridSize;
}
