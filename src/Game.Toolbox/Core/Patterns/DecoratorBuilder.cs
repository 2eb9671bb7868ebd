namespace Core.Patterns.Decorators;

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
