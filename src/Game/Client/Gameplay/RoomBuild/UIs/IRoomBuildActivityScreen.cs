using Core.UI.Screens;

namespace Client.Gameplay.RoomBuild.UIs;

public interface IRoomBuildActivityScreen : IActivityScreenController<IRoomBuildActivityView>;
