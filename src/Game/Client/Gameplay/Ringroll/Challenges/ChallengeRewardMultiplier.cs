namespace Client.Gameplay.Ringroll.Challenges;

public sealed class ChallengeRewardMultiplier : IChallengeRewardMultiplier
{
    public int MultiplierValue { get; private set; }
    public string MultiplierValueText => $"x{MultiplierValue}";

    public void SetBaseMultiplier(int baseMultiplier) => MultiplierValue = baseMultiplier;
}
