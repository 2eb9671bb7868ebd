using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.ChanceCards;

[JsonByName]
public enum ChanceCardTypeEnum { x2 = 0, dices = 1, shield = 2, speedup = 3 }
