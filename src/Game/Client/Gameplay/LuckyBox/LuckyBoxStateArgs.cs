using Client.Gameplay.Ringroll.Challenges;

namespace Client.Gameplay.LuckyBox;

public sealed class LuckyBoxStateArgs(int multiplier) : ChallengeStateArgs(multiplier);
