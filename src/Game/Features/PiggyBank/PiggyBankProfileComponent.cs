using Services.Profile;

namespace Features.PiggyBank;

/// <summary>What is in the bank.</summary>
public sealed class PiggyBankProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.PiggyBank)
{
    /// <summary>By currency, in the order in which they first came in.</summary>
    public OrderedDictionary<string, int> CollectedRewards { get; private set; } = [];

    public int GetCollectedRewardValue(string balanceType)
    {
        CollectedRewards.TryAdd(balanceType, 0);
        return CollectedRewards[balanceType];
    }

    public void SetCollectedValue(string balanceType, int value)
    {
        CollectedRewards[balanceType] = value;
        IncrementRevision();
    }

    public void ResetCollectedValues()
    {
        foreach (string balanceType in CollectedRewards.Keys.ToArray()) CollectedRewards[balanceType] = 0;
        IncrementRevision();
    }

    /// <summary>The newer bank wins as a whole, like the wallet: what was taken out stays out.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var newer = args.ComponentB.Revision > args.ComponentA.Revision ? args.ComponentB : args.ComponentA;
        return new PiggyBankProfileComponent { CollectedRewards = new(((PiggyBankProfileComponent)newer).CollectedRewards) };
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not PiggyBankProfileComponent other) return;
        foreach (var (balanceType, value) in other.CollectedRewards) CollectedRewards[balanceType] = value;
    }
}
