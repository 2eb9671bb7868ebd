namespace Services.Profile;

/// <summary>The one door to the player's profile.</summary>
public interface IProfileService : IService
{
    /// <summary>The highest room that the player has reached.</summary>
    int GlobalProgressLevelInt { get; }

    event Action? Updated;

    /// <summary>Asks for a save; the configuration says where each location saves to. Requests of one frame become one save.</summary>
    /// <param name="location">Name of a <see cref="SaveProfileLocationEnum"/> value.</param>
    /// <param name="requestPoint">Who asks.</param>
    void Save(string location, string requestPoint);

    /// <summary>The live component of this class, new if the profile had none. It stays the same object for the whole run.</summary>
    T GetProfileComponent<T>() where T : ProfileComponent, new();

    string GetProfileJson();
    void DeleteLocalProfile();
}
