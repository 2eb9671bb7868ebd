using Client.Gameplay.Ringroll.Challenges;

namespace Client.Gameplay.Tower;

public sealed class TowerStateArgs(int multiplier) : ChallengeStateArgs(multiplier);
