namespace Client.Gameplay.Ringroll.Dices;

/// <summary>The name is that of the die's template.</summary>
public enum DiceViewTypeEnum { standard = 0, gold = 1 }
