using Core.UI.Buttons;
using Core.UI.Texts;

namespace Content.Ui.Kit;

/// <summary>A button at the edge of the board: a picture on paper with its name, and below it a tag with what changes, a time or an amount.</summary>
public sealed class SideButton : Component
{
    public const float Width = 150, Height = 182;

    static readonly ButtonShape Shape = new(142, 136, 44, 11, 30);

    public required ButtonEx Button { get; init; }
    public required TextProxy Title { get; init; }
    public required TextProxy Info { get; init; }

    /// <summary>Holds the info, and swells with it when it changes.</summary>
    public required Transform Tag { get; init; }

    /// <param name="name">Of the part that is pressed.</param>
    public static SceneObject Make(string name, string picture)
    {
        SceneObject title = Texts.Open("title", Texts.Ink(30)), info = Texts.Open("info", Texts.White(30));
        var face = Buttons.Make(name, Shape, Palette.Paper, Pictures.Of(picture).At(0, 24, 120, 120), title.At(0, -44, 128, 36));
        var tag = SceneObject.Ui("tag").With(new Panel { Style = Plates.Night with { Radius = 22, RimWidth = 4 } }).Holding(info.Filling(8, 0, 8));
        return SceneObject.Ui(name + " place")
            .With(new SideButton { Button = face.Button(), Title = title.Text(), Info = info.Text(), Tag = tag.Transform })
            .Holding(face.Put(0.5f, 1, 0, -Shape.Height / 2), tag.At(0.5f, 0, 0, 22, Width, 44)).Sized(Width, Height);
    }
}
