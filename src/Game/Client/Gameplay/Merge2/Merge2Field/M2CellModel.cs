namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>One cell of the grid, over the saved cells.</summary>
public abstract class M2CellModel;
