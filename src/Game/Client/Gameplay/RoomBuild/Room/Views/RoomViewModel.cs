namespace Client.Gameplay.RoomBuild.Room.Views;

/// <summary>One room on the screen.</summary>
public abstract class RoomViewModel;
