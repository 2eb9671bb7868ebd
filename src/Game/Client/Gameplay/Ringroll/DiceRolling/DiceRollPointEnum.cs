namespace Client.Gameplay.Ringroll.DiceRolling;

/// <summary>Who asked for a roll.</summary>
public enum DiceRollPointEnum
{
    DiceAutoroll = 0,
    DiceRollManually = 1,
}
