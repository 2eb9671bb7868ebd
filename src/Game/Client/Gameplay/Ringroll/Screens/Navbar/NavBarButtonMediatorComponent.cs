using Core.Patterns.Mediators;

namespace Client.Gameplay.Ringroll.Screens.Navbar;

public sealed class NavBarButtonMediatorComponent : ButtonMediatorComponent;
