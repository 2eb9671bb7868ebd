using Content.Ringroll.Cards;

namespace Content.Ringroll;

/// <summary>The templates of the dice board.</summary>
public static class RingrollContent
{
    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        DiceLooks.Register(catalogue);
        TokenLooks.Register(catalogue);
        catalogue.AddTemplate("popups", "opencard", OpenCardPopup.Build, "popups");
    }
}
