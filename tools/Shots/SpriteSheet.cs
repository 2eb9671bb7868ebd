using Content;
using Content.Models;
using Engine;

namespace Shots;

/// <summary>Pictures with their names, on paper.</summary>
static class SpriteSheet
{
    public static void OfSprites(Func<string, bool> isWanted) =>
        Build([.. EngineHost.Current.Sprites.All.Select(model => model.Sprite).Where(sprite => isWanted(sprite.Name))]);

    /// <summary>Takes the pictures for this sheet only.</summary>
    public static void OfModels(IEnumerable<(string Name, Func<Shape> Make)> models, float detail = Detail.World)
    {
        SpriteModel[] taken = [.. models.Select(model => new SpriteModel(new(model.Name, new(256)), () => Detail.At(detail, model.Make).ToModel(), 256))];
        EngineHost.Current.Platform.Renderer.TakePictures(taken);
        Build([.. taken.Select(model => model.Sprite)]);
    }

    static void Build(Sprite[] sprites)
    {
        var paper = SceneObject.Ui("paper").With(new Panel { Style = new() { Radius = 0, Top = Color.Of(0xFFF4E2), Bottom = Color.Of(0xF7DCC0) } });
        paper.RectTransform!.Fill();
        var sheet = Canvas.Make("sheet").Holding(paper);

        int columns = (int)Math.Ceiling(Math.Sqrt(sprites.Length * 0.6)), rows = (sprites.Length + columns - 1) / columns;
        float width = 1060f / columns, height = 1880f / rows, size = MathF.Min(width * 0.92f, height - 34);
        for (int i = 0; i < sprites.Length; i++)
        {
            float x = 10 + (i % columns + 0.5f) * width, y = -20 - (i / columns + 0.5f) * height;
            var picture = SceneObject.Ui("picture").With(new Image { Sprite = sprites[i] });
            picture.RectTransform!.Place(0, 1, x, y + 12, size, size);
            var name = SceneObject.Ui("name").With(new Label { Text = sprites[i].Name, Size = 24, Color = Color.Of(Palette.InkSoft) });
            name.RectTransform!.Place(0, 1, x, y - size / 2, width, 30);
            sheet.Holding(picture, name);
        }
    }
}
