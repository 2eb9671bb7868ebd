using Services.Profile;

namespace Client.Gameplay.Merge2.Profiles;

/// <summary>All that the merge board saves.</summary>
public abstract class Merge2ProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Merge2);
