using System.Diagnostics.CodeAnalysis;

namespace Core.Events;

/// <summary>The highest priority comes out first. Made for short lists; any thread may call.</summary>
public sealed class PriorityQueue<T>
{
    readonly Lock _lock = new();
    readonly List<(T Item, int Priority)> _items = [];

    public void Enqueue(T item, int priority)
    {
        lock (_lock) _items.Add((item, priority));
    }

    public bool TryDequeue([MaybeNullWhen(false)] out T item)
    {
        lock (_lock)
        {
            item = default;
            if (_items.Count == 0) return false;
            int best = 0;
            for (int i = 1; i < _items.Count; i++)
                if (_items[i].Priority > _items[best].Priority) best = i;
            item = _items[best].Item;
            _items[best] = _items[^1];
            _items.RemoveAt(_items.Count - 1);
            return true;
        }
    }
}
