namespace Client.Gameplay.RoomBuild.Room.Lights;

/// <summary>Keeps the one light of the room that is shown.</summary>
public interface ILightService : IService
{
    ILightView? CurrentLightView { get; }

    /// <summary>The place of the light itself.</summary>
    Transform? Container { get; }

    /// <summary>Takes the present light away and puts another one there.</summary>
    Task SwitchLightAsync(string lightId, Transform lightContainer);
}
