namespace Core.Patterns.Chains;

/// <summary>What travels through a chain from handler to handler.</summary>
public abstract class ChainParams
{
    /// <summary>Whether somebody waits for <see cref="Error"/>. If not, a chain goes on past a step that failed, so that it ends.</summary>
    public virtual bool HearsErrors => false;

    public abstract void EndChain();

    /// <summary>Tells whoever started the chain; the chain itself neither stops nor goes on by this.</summary>
    public abstract void Error(FailArgs failArgs);
}
