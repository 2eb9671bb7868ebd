using Content.Models.Rooms;

namespace Content.RoomBuild;

/// <summary>The rooms that can be played, and what stands in each of them while it is built.</summary>
public static class RoomContent
{
    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        foreach (var design in RoomDesigns.Playable)
        {
            catalogue.AddTemplate("rooms", $"room_layout_{design.Name}", () => RoomLayout.Build(design), "room_layout");
            catalogue.AddTemplate("lights", $"light_{design.Name}", () => RoomLight.Build(design), "light");
            foreach (var piece in design.Pieces) RoomItems.Register(catalogue, design, piece);
        }
        catalogue.AddTemplate("rooms", "room_item_flag", RoomMarkTemplates.Flag, "room_common");
        catalogue.AddTemplate("rooms", "room_pointer_cross", RoomMarkTemplates.Pointer, "room_pointer_view");
        catalogue.AddTemplate("rooms", RoomLayout.LockName, RoomLock.Build, "lock_view");
        catalogue.AddTemplate("rooms", "RoomBuildUI", RoomBuildScreen.Build, "room_build_ui");
        catalogue.AddTemplate("rooms", "HiddenPrizeView", HiddenPrize.Build, "cooldown_prize_view");
        RoomEffects.Register(catalogue);
        Resources.Register("Studio/StudioView", static () => new Template("studio", Studio.Build));
    }
}
