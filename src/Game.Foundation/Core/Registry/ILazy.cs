namespace Core.Registry;

public interface ILazy<out T>
{
    /// <summary>Null until the type is bound; from then on always the same.</summary>
    T? Value { get; }

    /// <summary>Raised once, when a binding gives the value. Look at <see cref="Value"/> before subscribing: it may be there already.</summary>
    event Action ValueFound;
}
