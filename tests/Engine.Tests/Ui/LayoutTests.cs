using System.Numerics;

namespace Engine.Tests;

public class LayoutTests
{
    static RectTransform Box(float width, float height)
    {
        var box = SceneObject.Ui("box");
        return box.RectTransform!.Place(0.5f, 0.5f, 0, 0, width, height);
    }

    [Theory]
    [InlineData(540, 960), InlineData(411, 960), InlineData(720, 960), InlineData(1200, 700), InlineData(400, 1200)]
    public void OnACanvasThePlaceInTheWorldIsThePixel(int width, int height)
    {
        using var host = new TestHost();
        host.Platform.Window.Size = new(width, height);
        var corner = Box(100, 60);
        corner.Place(1, 1, -50, -30, 100, 60);
        var canvas = Canvas.Make("canvas").Holding(corner.SceneObject);
        // A canvas can't be moved off the screen.
        canvas.Transform.Position = new(0, 999, 0);
        host.Frame();
        float pixels = 1 / Canvas.UnitsPerPixel;
        Assert.Equal(Screen.Width - 50 * pixels, corner.Position.X, 0.01);
        Assert.Equal(Screen.Height, corner.ScreenRect.MaxY, 0.01);
        // What is 900 wide fits into every window, and no window makes things tiny.
        Assert.InRange(Canvas.Size.X, 950, 1261);
    }

    [Fact]
    public void ARowSharesWhatIsLeftAndSettlesBeforeAnybodyReadsIt()
    {
        using var host = new TestHost();
        var row = SceneObject.Ui("row").With(new HorizontalLayout { Spacing = new(10, 0), Padding = new(5) });
        row.RectTransform!.Place(0.5f, 0.5f, 0, 0, 500, 100);
        RectTransform a = Box(100, 50), b = Box(100, 50), c = Box(100, 50);
        b.SceneObject.Add(new LayoutElement { Flexible = 1 });
        Canvas.Make("canvas").Holding(row.Holding(a.SceneObject, b.SceneObject, c.SceneObject));

        Assert.Equal([100, 270, 100], new[] { a.Size.X, b.Size.X, c.Size.X });
        Assert.Equal(new Vector2(-195, 0), new Vector2(a.LocalPosition.X, a.LocalPosition.Y));
        c.SceneObject.SetActive(false);
        Assert.Equal(380, b.Size.X);
        c.SceneObject.SetActive(true);
        c.SetAsFirstSibling();
        Assert.True(c.LocalPosition.X < a.LocalPosition.X);
    }

    [Fact]
    public void AColumnPutsItsContentWhereItIsAligned()
    {
        using var host = new TestHost();
        var column = SceneObject.Ui("column").With(new VerticalLayout { Align = new(0.5f, 1) });
        column.RectTransform!.Place(0.5f, 0.5f, 0, 0, 100, 500);
        var box = Box(50, 50);
        Canvas.Make("canvas").Holding(column.Holding(box.SceneObject));
        Assert.Equal(new Vector3(0, 225, 0), box.LocalPosition);
    }

    [Fact]
    public void AGridFillsRowsFromTheUpperLeftAndCentresTheLast()
    {
        using var host = new TestHost();
        var grid = SceneObject.Ui("grid").With(new GridLayout { Cell = new(100, 80), Spacing = new(10, 10), FitsHeight = true });
        grid.RectTransform!.Place(0.5f, 0.5f, 0, 0, 330, 10);
        var cells = Enumerable.Range(0, 5).Select(_ => Box(1, 1)).ToArray();
        Canvas.Make("canvas").Holding(grid);
        foreach (var cell in cells) cell.SetParent(grid.Transform);
        Assert.Equal(170, grid.RectTransform!.Size.Y);
        Assert.Equal(new Vector3(-110, 45, 0), cells[0].LocalPosition);
        Assert.Equal(new Vector3(55, -45, 0), cells[4].LocalPosition);
    }

    [Fact]
    public void ATextBreaksAtSpacesAndShrinksInsteadOfBeingCut()
    {
        using var host = new TestHost();
        host.Engine.Sprites.Add(new(new("Gold", new(100)), () => throw new InvalidOperationException()));
        var layout = new TextLayout("<b>Pay</b> 12 <sprite name=gold>, a < b", 40);
        Assert.Single(layout.Pieces.ToArray(), p => p.Sprite is not null);
        Assert.Contains(layout.Pieces.ToArray(), p => p.Letter == '<');

        var narrow = new TextLayout("several words that need lines", 40, 250);
        Assert.True(narrow.Size.X <= 250 && narrow.Size.Y >= 80);
        // Only plain texts, which come from outside, are broken within a word.
        string word = new('w', 30);
        Assert.True(new TextLayout(word, 40, 250).Size.X > 250);
        var typed = new TextLayout(word, 40, 250, isPlain: true);
        Assert.True(typed.Size.X <= 250 && typed.Pieces.Length == 30);

        var label = SceneObject.Ui("label").With(new Label { Text = "far too long for this little place", Size = 60 });
        label.RectTransform!.Place(0.5f, 0.5f, 0, 0, 500, 70);
        Canvas.Make("canvas").Holding(label);
        Assert.InRange(label.Get<Label>()!.Layout.Size.X, 300, 500.5f);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void ABubbleGrowsWithItsText(bool stretches)
    {
        using var host = new TestHost();
        var text = new Label { Text = "Roll!", Size = 40, Wraps = true };
        var bubble = SceneObject.Ui("bubble").With(new VerticalLayout { FitsHeight = true, Padding = new(20), Stretches = stretches })
            .Holding(SceneObject.Ui("text").With(text, new LayoutElement { FitsText = true }));
        bubble.RectTransform!.Place(0.5f, 0.5f, 0, 0, 340, 10);
        text.RectTransform!.Place(0.5f, 0.5f, 0, 0, stretches ? 10 : 300, 10);
        Canvas.Make("canvas").Holding(bubble);
        Assert.Equal(80, bubble.RectTransform.Size.Y);
        text.Text = "Roll the dice, and the king hops along the ring";
        Assert.Equal(40 + text.Layout.Size.Y, bubble.RectTransform.Size.Y);
        Assert.True(text.Layout.TextSize == 40 && text.Layout.Size.Y >= 120);
    }

    [Fact]
    public void AnchorsAndOffsetsMakeTheRectangle()
    {
        using var host = new TestHost();
        RectTransform outer = Box(400, 300), inner = Box(0, 0);
        outer.SceneObject.Holding(inner.SceneObject);
        (inner.AnchorMin, inner.AnchorMax, inner.Pivot) = (new(0.25f, 0), new(0.75f, 1), Vector2.Zero);
        (inner.OffsetMin, inner.OffsetMax) = (new(10, 20), new(-30, -40));
        Assert.Equal(new(0, 0, 160, 240), inner.Rect);
        // From the middle of the parent to the own lower left corner.
        Assert.Equal(new(-90, -130, 0), inner.LocalPosition);
    }
}
