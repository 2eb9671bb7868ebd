namespace Core.Patterns.Decorators;

public interface IDecorator<T>
{
    T Do(T value);

    /// <summary>Answers the link that was added.</summary>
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

/// <summary>Changes nothing: the head of a chain that is put together later.</summary>
public sealed class EmptyDecorator<T> : Decorator<T>
{
    protected override T DoLocalStuff(T value) => value;
}

/// <summary>The link added first stands nearest to the head, and so changes the value last.</summary>
public sealed class DecoratorBuilder<T>
{
    readonly List<IDecorator<T>> _decorators = [];

    public DecoratorBuilder<T> Add(IDecorator<T> decorator)
    {
        _decorators.Add(decorator);
        return this;
    }

    public IDecorator<T> Build()
    {
        var head = new EmptyDecorator<T>();
        foreach (var decorator in _decorators) head.AddLastAndReturnLast(decorator);
        return head;
    }
}
