namespace Services.Commands;

/// <summary>A queue whose head is the item of the lowest order.</summary>
public interface IOrderedQueue<T> where T : class
{
    IReadOnlyList<T> FullList { get; }
    int Count { get; }

    /// <summary>Takes out this very item; the order is -1 when it is not there.</summary>
    void Remove(T item, out int order);

    T? GetFirst();
    void Add(T item, int order);
    bool Any(Func<T, bool> predicate);

    /// <summary>Returns the removed items in their order.</summary>
    IReadOnlyList<T> RemoveAll(Func<T, bool> predicate);

    void Clear();
}

/// <summary>Keeps any number of items of the same order.</summary>
public sealed class OrderedQueueB<T> : IOrderedQueue<T> where T : class
{
    readonly List<T> _items = [];
    readonly List<int> _orders = [];

    public IReadOnlyList<T> FullList => _items;
    public int Count => _items.Count;

    /// <summary>
    /// Sorts by exchange. Items of equal order stay as they came until one of lower order is added behind them, which may swap them:
    /// A 0, B 5, C 5 and then D 3 gives A, D, C, B.
    /// </summary>
    public void Add(T item, int order)
    {
        _items.Add(item);
        _orders.Add(order);
        for (int i = 0; i < _items.Count - 1; i++)
            for (int j = i + 1; j < _items.Count; j++)
                if (_orders[j] < _orders[i]) Exchange(i, j);
    }

    public void Remove(T item, out int order)
    {
        int index = _items.FindIndex(other => ReferenceEquals(other, item));
        order = index < 0 ? -1 : _orders[index];
        if (index >= 0) RemoveAt(index);
    }

    public T? GetFirst() => _items.Count > 0 ? _items[0] : null;

    public bool Any(Func<T, bool> predicate) => _items.Exists(item => predicate(item));

    public IReadOnlyList<T> RemoveAll(Func<T, bool> predicate)
    {
        var removed = new List<T>();
        for (int i = _items.Count - 1; i >= 0; i--)
        {
            if (!predicate(_items[i])) continue;
            removed.Insert(0, _items[i]);
            RemoveAt(i);
        }
        return removed;
    }

    public void Clear()
    {
        _items.Clear();
        _orders.Clear();
    }

    public override string ToString() => string.Join('\n', _items.Select((item, i) => $"{_orders[i]}: {item}"));

    void RemoveAt(int index)
    {
        _items.RemoveAt(index);
        _orders.RemoveAt(index);
    }

    void Exchange(int i, int j)
    {
        (_items[i], _items[j]) = (_items[j], _items[i]);
        (_orders[i], _orders[j]) = (_orders[j], _orders[i]);
    }
}
