using Content.Models.Board;
using Content.Models.Rooms;

namespace Content.Models.Story;

/// <summary>A whole room as a toy that can be photographed: turned so that one looks into its open corner.</summary>
public static class RoomStage
{
    const float ToViewer = 45, FromAbove = 12, Studio = -14;

    /// <param name="finished">How many of its pieces are built, in their order.</param>
    public static Shape Make(RoomDesign design, int finished = 0)
    {
        var room = design.Shell();
        for (int i = 0; i < design.Pieces.Count; i++)
        {
            var piece = design.Pieces[i];
            bool isWhole = i < finished;
            room.Add((isWhole ? piece.Whole() : piece.Broken()).Turn(piece.Turn).At(piece.Place));
            if (isWhole) room.Add(piece.Decor.Select(static part => part()));
            else if (piece.Wear is { } wear) room.Add(wear());
        }
        return room.Add(Board().At(0, -RoomDesign.Floor, 0)).Turn(ToViewer).Tip(FromAbove).Turn(Studio);
    }

    /// <summary>The dice board in the few forms that can be seen from far away.</summary>
    public static Shape Board()
    {
        uint[] sides = [0xFFD23F, 0x4FB4F0, 0x58C96A, 0xF2913D, 0x62DCE0, 0xB47CF0, 0xF25C5C, 0xF28AC0];
        var board = Table.Tray().Add(Forms.Box(7.1f, 0.1f, 7.1f, 0).At(0, -0.4f, 0).Paint(0x5FB5A2, 0.3f));
        for (int side = 0; side < 4; side++)
            for (int i = 0; i < 10; i++)
            {
                float along = i == 0 ? -4.1f : -3.2f + (i - 1) * 0.8f;
                uint colour = i == 0 ? 0xFFF3E2u : sides[(side * 2 + i / 6) % sides.Length];
                board.Add(Forms.Box(i == 0 ? 1 : 0.76f, 0.34f, 1, 0.06f).At(along, -0.3f, -4.1f).Turn(side * 90).Paint(i % 5 == 3 ? 0xFFF3E2u : colour, 0.5f));
            }
        return board;
    }
}
