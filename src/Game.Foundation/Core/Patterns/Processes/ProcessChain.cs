namespace Core.Patterns.Processes;

/// <summary>Processes one after the other. Attach it to a manager as it is.</summary>
public sealed class ProcessChain
{
    Process? _root, _tail;

    public void Add(Process process)
    {
        _root ??= process;
        _tail?.AttachChild(process);
        _tail = process;
    }

    public ProcessChain AddAndReturn(Process process)
    {
        Add(process);
        return this;
    }

    public static implicit operator Process(ProcessChain chain) => chain._root ?? throw new InvalidOperationException("The chain has no process yet.");
}
