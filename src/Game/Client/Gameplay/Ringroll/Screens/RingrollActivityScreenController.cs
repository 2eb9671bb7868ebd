using Core.UI.Visibility;

namespace Client.Gameplay.Ringroll.Screens;

/// <summary>The board's screen with its navigation bar.</summary>
public abstract class RingrollActivityScreenController : VisiblilitySwitcher;
