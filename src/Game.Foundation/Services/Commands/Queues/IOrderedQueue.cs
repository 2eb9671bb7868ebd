namespace Services.Commands.Queues;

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

    /// <summary>Answers the items taken out, in their order.</summary>
    IReadOnlyList<T> RemoveAll(Func<T, bool> predicate);

    void Clear();
}
