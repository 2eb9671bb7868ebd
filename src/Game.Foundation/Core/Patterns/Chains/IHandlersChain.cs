namespace Core.Patterns.Chains;

public interface IHandlersChain
{
    void Run(Callback? callback);
}
