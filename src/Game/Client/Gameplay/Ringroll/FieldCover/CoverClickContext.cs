namespace Client.Gameplay.Ringroll.FieldCover;

/// <param name="ClicksCount">Paid taps of this run, the latest included.</param>
public readonly record struct CoverClickContext(int ClicksCount);
