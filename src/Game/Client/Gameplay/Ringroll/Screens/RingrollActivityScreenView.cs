using Client.Gameplay.Ringroll.Catapult.Screens;
using Client.Gameplay.Ringroll.Jail.Screens;
using Client.Gameplay.Ringroll.Screens.Navbar;
using Client.Gameplay.Ringroll.Statuses.Presentation.StatusPanel;
using Core.UI.Screens;
using Core.UI.Visibility;
using Gameplay.Currencies.Views;

namespace Client.Gameplay.Ringroll.Screens;

public interface IRingrollActivityView : IActivityScreenView
{
    StatusPanelView StatusPanelView { get; }
    RingrollNavbarView NavbarView { get; }
    BalanceView GoldBalanceView { get; }
    BalanceView ExperienceView { get; }
    JailScreenView JailView { get; }
    CatapultScreenView CatapultScreenView { get; }
    VisibilityComponent GoldBalanceViewVisibilityComponent { get; }
    VisibilityComponent KeysBalanceViewVisibilityComponent { get; }
    VisibilityComponent OffersRightPanel { get; }
}

public sealed class RingrollActivityScreenView : ActivityScreenView, IRingrollActivityView
{
    public required StatusPanelView StatusPanelView { get; init; }
    public required RingrollNavbarView NavbarView { get; init; }
    public required BalanceView GoldBalanceView { get; init; }
    public required BalanceView ExperienceView { get; init; }
    public required JailScreenView JailView { get; init; }
    public required CatapultScreenView CatapultScreenView { get; init; }
    public required VisibilityComponent GoldBalanceViewVisibilityComponent { get; init; }
    public required VisibilityComponent KeysBalanceViewVisibilityComponent { get; init; }
    public required VisibilityComponent OffersRightPanel { get; init; }
}
