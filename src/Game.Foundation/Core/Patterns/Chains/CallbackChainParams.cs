namespace Core.Patterns.Chains;

public class CallbackChainParams(Callback? onEndCallback) : ChainParams
{
    readonly Callback _onEndCallback = onEndCallback ?? Callback.Empty;

    public override bool HearsErrors => _onEndCallback.HearsErrors;

    public override void EndChain() => _onEndCallback.Success();
    public override void Error(FailArgs failArgs) => _onEndCallback.Error(failArgs);
    public override string ToString() => "[CallbackChainParams]";
}
