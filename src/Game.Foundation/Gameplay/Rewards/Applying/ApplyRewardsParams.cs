namespace Gameplay.Rewards.Applying;

/// <summary>For steps that run by themselves: nobody waits for their end.</summary>
public sealed class ApplyRewardsParams : ChainParams
{
    public override void EndChain() { }
    public override void Error(FailArgs failArgs) { }
}
