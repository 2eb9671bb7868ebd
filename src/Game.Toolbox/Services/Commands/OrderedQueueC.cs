namespace Services.Commands;

/// <summary>Keeps one item of each order.</summary>
public sealed class OrderedQueueC<T> : IOrderedQueue<T> where T : class
{
    readonly SortedList<int, T> _items = [];

    public IReadOnlyList<T> FullList => [.. _items.Values];
    public int Count => _items.Count;

    /// <summary>Fails when the order is taken.</summary>
    public void Add(T item, int order)
    {
        ArgumentNullException.ThrowIfNull(item);
        _items.Add(order, item);
    }

    public void Remove(T item, out int order)
    {
        int index = _items.Values.ToList().FindIndex(other => ReferenceEquals(other, item));
        order = index < 0 ? -1 : _items.GetKeyAtIndex(index);
        if (index >= 0) _items.RemoveAt(index);
    }

    public T? GetFirst() => _items.Count > 0 ? _items.GetValueAtIndex(0) : null;

    public bool Any(Func<T, bool> predicate) => _items.Values.Any(predicate);

    public IReadOnlyList<T> RemoveAll(Func<T, bool> predicate)
    {
        var removed = _items.Where(entry => predicate(entry.Value)).ToList();
        foreach (var (order, _) in removed) _items.Remove(order);
        return [.. removed.Select(entry => entry.Value)];
    }

    public void Clear() => _items.Clear();

    public override string ToString() => string.Join('\n', _items.Select(entry => $"{entry.Key}: {entry.Value}"));
}
