namespace Client.Gameplay.Merge2.Drops;

/// <summary>One kind of item in the stock, as the panel shows it.</summary>
public abstract class DropViewModel;
