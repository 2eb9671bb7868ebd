namespace Core.Registry;

/// <summary>One instance for each type, found by the type under which it was bound.</summary>
public interface IRegs
{
    /// <summary>The instance for T; null, or the default of a value type, when nothing gives one.</summary>
    T? Resolve<T>();

    /// <summary>Replaces an earlier binding of T.</summary>
    void Bind<T>(T? obj);

    /// <summary>Removes the binding of T, whatever it holds.</summary>
    void Unbind<T>(T? obj);

    bool IsBound<T>();

    /// <summary>For what may be bound only later: the same handle for each call with T.</summary>
    ILazy<T> ResolveLazy<T>();
}
