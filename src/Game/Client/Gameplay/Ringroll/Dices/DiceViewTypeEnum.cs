using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>The name is that of the die's template.</summary>
[JsonByName]
public enum DiceViewTypeEnum { standard = 0, gold = 1 }
