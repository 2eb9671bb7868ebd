using Content.Ringroll.Cards;
using Content.Ringroll.Screens;
using Content.Ringroll.Slots;

namespace Content.Ringroll;

/// <summary>The templates of the dice board.</summary>
public static class RingrollContent
{
    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        DiceLooks.Register(catalogue);
        TokenLooks.Register(catalogue);
        BoardTemplates.Register(catalogue);
        SlotTemplates.Register(catalogue);
        CornerTemplates.Register(catalogue);
        CoverTiles.Register(catalogue);
        RentHouses.Register(catalogue);
        SlotItems.Register(catalogue);
        catalogue.AddTemplate("screens", "ringrollui", BoardScreen.Build, "ringroll_ui");
        catalogue.AddTemplate("popups", "opencard", OpenCardPopup.Build, "popups");
    }
}
