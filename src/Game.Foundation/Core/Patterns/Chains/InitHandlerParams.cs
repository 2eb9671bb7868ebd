namespace Core.Patterns.Chains;

/// <summary>What travels through a start-up chain.</summary>
public sealed class InitHandlerParams(Callback? callback) : ChainParams
{
    public override bool HearsErrors => callback is { HearsErrors: true };

    public override void EndChain() => callback?.Success();
    public override void Error(FailArgs errorMsg) => callback?.Error(errorMsg);
}
