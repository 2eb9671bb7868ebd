namespace Client.Gameplay.Ringroll.Field.Items;

/// <summary>What a slot can play on layer 1 of its animator.</summary>
public enum SlotAnimationTypeEnum { reward = 0, enter = 1, exit = 2, catapult_start = 3, catapult_end = 4 }
