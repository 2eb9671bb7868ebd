namespace Core.Patterns.Decorators;

public interface IDecorator<T>
{
    T Do(T value);

    /// <summary>Returns the link that was added.</summary>
    IDecorator<T> AddLastAndReturnLast(IDecorator<T> next);
}

/// <summary>A link of a chain that one value runs through: the farthest link changes it first, the head last.</summary>
public abstract class Decorator<T>(IDecorator<T>? next = null) : IDecorator<T>
{
    IDecorator<T>? _next = next;

    public T Do(T value) => DoLocalStuff(_next is null ? value : _next.Do(value));

    public IDecorator<T> AddLastAndReturnLast(IDecorator<T> next) => _next?.AddLastAndReturnLast(next) ?? SetNext(next);

    public IDecorator<T> SetNext(IDecorator<T> next) => _next = next;

    protected abstract T DoLocalStuff(T value);
}
