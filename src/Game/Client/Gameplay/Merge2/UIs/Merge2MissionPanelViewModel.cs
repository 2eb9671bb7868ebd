namespace Client.Gameplay.Merge2.UIs;

/// <summary>Shows the current mission and pays it out.</summary>
public abstract class Merge2MissionPanelViewModel;
