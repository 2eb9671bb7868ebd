namespace Client.Gameplay.Ringroll.Challenges;

public interface IChallengeService : IService
{
    /// <summary>Draws anew with every call.</summary>
    ChallengeTypeEnum GetChallengeType(int globalProgressLevel);
}
