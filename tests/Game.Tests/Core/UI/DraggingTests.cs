using System.Numerics;
using Core.UI.Elements;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class DraggingTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    sealed class Item : DraggableComponent
    {
        protected override void AfterDragEnd(PointerEvent pointer) { }
    }

    /// <summary>The first pixels of every drag scroll.</summary>
    [Theory]
    [InlineData(true, 0, 60, "start, dragged, end", 1)]
    [InlineData(true, 0, -60, "start, end", -1)]
    [InlineData(false, 0, 60, "", 0)]
    public void AnItemComesOutOfItsListUpwards(bool isEnabled, int x, int y, string expected, int scrolled)
    {
        var item = new Item { DragIconTemplate = new("icon", static () => SceneObject.Ui("icon")), DragCondition = () => isEnabled };
        item.DraggingStart += _ => _heard.Add("start");
        item.Dragging += _ => _heard.Add("dragged");
        item.DraggingEnd += _ => _heard.Add("end");
        var content = SceneObject.Ui("content").With(new TouchArea(), item);
        content.RectTransform!.Place(0.5f, 0.5f, 0, 0, 400, 2000);
        var list = SceneObject.Ui("list").With(new TouchArea(), new DraggableItemScrollRect { Content = content.RectTransform }).Holding(content);
        list.RectTransform!.Place(0.5f, 0.5f, 0, 0, 400, 400);
        Canvas.Make("canvas").Holding(list);
        float before = content.RectTransform.AnchoredPosition.Y;

        Drag(new(x, y));
        float moved = content.RectTransform.AnchoredPosition.Y - before;
        _host.Release();
        Assert.Equal(expected, string.Join(", ", _heard));
        Assert.Equal(scrolled, Math.Sign((int)moved));
        Assert.Null(_host.Element("icon"));
    }

    [Fact]
    public void APictureIsDroppedWhereItLightsUp()
    {
        SceneObject source = SceneObject.Ui("source"), target = SceneObject.Ui("target");
        source.RectTransform!.Place(0.5f, 0.5f, 0, 0, 100, 100);
        target.RectTransform!.Place(0.5f, 0.5f, 300, 0, 100, 100);
        var canvas = Canvas.Make("canvas").Holding(target, source);
        var (drag, plate, image) = (new DragMe(), new TouchArea(), new Image());
        source.With(new Image { IsPointerTarget = true }, drag);
        var drop = new DropMe { ContainerImage = plate, ReceivingImage = image, HighlightColor = Color.Of(0x00FF00) };
        target.With(plate, drop);
        drag.Init((dragged, on) => _heard.Add($"{dragged} to {on}"), canvas.Get<Canvas>()!);
        drop.Init((dropped, on) => _heard.Add($"{on} got {dropped}"));

        Drag(new(150, 0));
        Assert.Equal(drop.HighlightColor, plate.Color);
        Assert.Equal(_host.Engine.Input.Pointer.X, _host.Element("icon")!.Transform.Position.X);
        _host.Release();
        Assert.Equal(["target got source", "source to target"], _heard);
        Assert.Equal(Color.White, plate.Color);
        Assert.Null(_host.Element("icon"));
    }

    /// <summary>From the middle of the screen, in pixels; the button stays down.</summary>
    void Drag(Vector2 way)
    {
        _host.Press(Screen.Size / 2);
        for (int step = 1; step <= 3; step++)
        {
            _host.Platform.Devices.Next.Pointer = Screen.Size / 2 + way * step / 3;
            _host.Frame();
        }
        _host.Frame();
        if (_heard.Contains("dragged")) _heard.RemoveRange(1, _heard.Count - 2);
    }
}
