namespace Client.Gameplay.Ringroll.Dices;

/// <summary>Throws the dice and takes them away.</summary>
public abstract class RingrollDicesController;
