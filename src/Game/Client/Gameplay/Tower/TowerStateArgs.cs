using Core.Patterns.StateMachines;

namespace Client.Gameplay.Tower;

/// <param name="multiplier">The roll's, which the tower's rewards are multiplied by.</param>
public sealed class TowerStateArgs(int multiplier) : StateChangeArgs
{
    public int Multiplier { get; } = multiplier;
}
