using System.Numerics;

namespace Engine.Tests;

public sealed class GuiTests : IDisposable
{
    readonly TestHost _host = new();
    readonly Controls _controls = new();

    public GuiTests()
    {
        Covering("canvas", 1, SceneObject.Ui("gui").With(_controls));
        _host.Frames(2);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void OnlyTheFrontWindowFeelsThePointer()
    {
        int back = 0, front = 0;
        Rect first = new(10, 10, 200, 100), second = new(60, 40, 200, 100);
        _controls.Draw = () =>
        {
            first = Gui.Window(1, first, () => Show(ref back));
            second = Gui.Window(2, second, () => Show(ref front));
        };
        _host.Frames(2);
        Click(100, 50);
        Assert.Equal((0, 1), (back, front));

        // A press beside its controls brings the other one to the front, and drags it.
        Drag(new(20, 105), new(30, 125));
        Assert.Equal(new Rect(20, 30, 200, 100), first);
        Click(100, 50);
        Assert.Equal((1, 1), (back, front));

        static void Show(ref int clicks)
        {
            if (Gui.Button(new(0, 0, 200, 60), "Press")) clicks++;
            Gui.DragWindow();
        }
    }

    [Fact]
    public void ControlsAnswerWhatTheyAreSetTo()
    {
        var (isOn, text, level, scrolled, passed) = (false, "ab", 0f, Vector2.Zero, 0);
        _controls.Draw = () => Gui.Window(1, new(0, 0, 300, 400), () =>
        {
            isOn = Gui.Toggle(isOn, "On");
            text = Gui.TextField(text);
            level = Gui.HorizontalSlider(level, 0, 10);
            scrolled = Gui.ScrollView(scrolled, 50, () =>
            {
                for (int i = 0; i < 9; i++) Gui.Label("Line");
                if (Gui.Button("Last")) passed++;
            });
        });
        _host.Frames(2);
        Click(20, 15);
        Assert.True(isOn);

        Click(20, 40);
        _host.Platform.Devices.Next.Typed.AddRange("cd");
        _host.Platform.Devices.Next.Pressed.AddRange([Key.Left, Key.Backspace]);
        _host.Frame();
        Assert.Equal("abd", text);

        Drag(new(20, 57), new(299, 57));
        Assert.Equal(10, level);

        _host.MovePointer(Flip(20, 100));
        _host.Platform.Devices.Next.Wheel = -100;
        _host.Frames(2);
        Assert.True(scrolled.Y > 100, $"{scrolled}");
        Click(20, 95);
        Assert.Equal(1, passed);
    }

    [Fact]
    public void WhatLiesBesideItCanStillBePressed()
    {
        int below = 0, free = 0;
        var world = new PointerEventList();
        world.Listen(PointerEventKind.Click, _ => below++);
        Covering("game", 0, SceneObject.Ui("world").With(new TouchArea(), world));
        _controls.Draw = () =>
        {
            Gui.Button(new(0, 0, 50, 50), "Here");
            if (Gui.IsPressFree) free++;
        };
        _host.Frames(2);
        Click(20, 20);
        Assert.Equal((0, 0), (below, free));
        Click(200, 200);
        Assert.Equal((1, 1), (below, free));
    }

    static void Covering(string canvas, int order, SceneObject element)
    {
        element.RectTransform!.Fill();
        Canvas.Make(canvas, order).Holding(element);
    }

    void Click(float x, float y) => Drag(new(x, y), new(x, y));

    void Drag(Vector2 from, Vector2 to)
    {
        _host.Press(Flip(from.X, from.Y));
        _host.MovePointer(Flip(to.X, to.Y));
        _host.Release();
    }

    static Vector2 Flip(float x, float y) => new(x, Screen.Height - y);

    sealed class Controls : GuiSurface
    {
        public Action? Draw { get; set; }

        protected override void OnGui() => Draw?.Invoke();
    }
}
