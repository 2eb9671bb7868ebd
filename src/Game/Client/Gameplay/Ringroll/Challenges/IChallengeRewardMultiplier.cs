namespace Client.Gameplay.Ringroll.Challenges;

public interface IChallengeRewardMultiplier
{
    int MultiplierValue { get; }
    string MultiplierValueText { get; }
    void SetBaseMultiplier(int baseMultiplier);
}
