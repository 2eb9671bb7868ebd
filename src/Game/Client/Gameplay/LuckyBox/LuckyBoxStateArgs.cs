using Core.Patterns.StateMachines;

namespace Client.Gameplay.LuckyBox;

/// <param name="multiplier">The roll's, which the boxes' rewards are multiplied by.</param>
public sealed class LuckyBoxStateArgs(int multiplier) : StateChangeArgs
{
    public int Multiplier { get; } = multiplier;
}
