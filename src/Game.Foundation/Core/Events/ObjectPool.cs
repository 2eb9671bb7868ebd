using System.Collections.Concurrent;

namespace Core.Events;

/// <summary>Objects to use again, in no order. Any thread may call.</summary>
public sealed class ObjectPool<T>(Func<T> factory)
{
    readonly ConcurrentBag<T> _objects = [];

    public T Get() => _objects.TryTake(out var item) ? item : factory();
    public void Release(T item) => _objects.Add(item);
}
