using System.Numerics;

namespace Engine.Tests;

public class PointerTests
{
    sealed class Key(List<string> heard) : Component, IPointerDown, IPointerUp, IPointerClick, IPointerCancel, IPointerExit
    {
        public void OnPointerExit(PointerEvent pointer) => heard.Add("exit");
        public void OnPointerDown(PointerEvent pointer) => heard.Add("down");
        public void OnPointerUp(PointerEvent pointer) => heard.Add("up");
        public void OnPointerClick(PointerEvent pointer) => heard.Add("click");
        public void OnPointerCancel(PointerEvent pointer) => heard.Add("cancel");
    }

    static SceneObject Button(string name, List<string> heard, float x = 0)
    {
        var button = SceneObject.Ui(name).With(new Panel { IsPointerTarget = true }, new Key(heard));
        button.RectTransform!.Place(0.5f, 0.5f, x, 0, 200, 100);
        return button;
    }

    [Fact]
    public void AClickNeedsPressAndReleaseOnTheSameElement()
    {
        using var host = new TestHost();
        var heard = new List<string>();
        var canvas = Canvas.Make("canvas").Holding(Button("here", heard), SceneObject.Ui("picture").With(new Panel()));
        canvas.Find("picture")!.RectTransform!.Fill();

        host.Tap("here");
        Assert.Equal(["down", "up", "click"], heard);

        heard.Clear();
        host.Press(Screen.Size / 2);
        host.MovePointer(new(5, 5));
        host.Release();
        Assert.Equal(["down", "exit", "up"], heard);

        heard.Clear();
        host.Press(Screen.Size / 2);
        host.Platform.Window.IsFocused = false;
        host.Frame();
        host.Release();
        Assert.Equal(["down", "cancel"], heard);

        // Switched off while the finger is on it.
        host.Platform.Window.IsFocused = true;
        heard.Clear();
        host.Press(Screen.Size / 2);
        canvas.Add(new CanvasGroup { IsInteractable = false });
        host.Release();
        Assert.Equal(["down", "up"], heard);
    }

    /// <summary>They are over before the next frame looks at the devices, and the pointer has gone on.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(20, 3)]
    public void ClicksInOneLongFrameCountWhereTheyWereUnlessThereAreTooMany(int clicks, int counted)
    {
        using var host = new TestHost();
        var heard = new List<string>();
        Canvas.Make("canvas").Holding(Button("here", heard));
        var devices = host.Platform.Devices;
        devices.Next.Pointer = Screen.Size / 2;
        for (int click = 0; click < clicks; click++)
        {
            devices.Press();
            devices.Release();
        }
        devices.Next.Pointer = new(5, 5);
        host.Frames(10);
        Assert.Equal([.. Enumerable.Repeat<string[]>(["down", "up", "click"], counted).SelectMany(static click => click), "exit"], heard);
    }

    [Fact]
    public void ClicksThatComeAsOftenAsTheFramesAreStillHeard()
    {
        using var host = new TestHost { Pace = 0.2f };
        var heard = new List<string>();
        Canvas.Make("canvas").Holding(Button("here", heard));
        host.Press(Screen.Size / 2);
        for (int frame = 0; frame < 40; frame++)
        {
            host.Platform.Devices.Release();
            host.Platform.Devices.Press();
            host.Frame();
        }
        Assert.Equal(20, heard.Count(static what => what == "click"));
    }

    [Fact]
    public void ATapAfterAStallIsMeantHoweverManyWereLeftOut()
    {
        using var host = new TestHost();
        Canvas.Make("canvas").Holding(Button("here", []));
        host.Press(Screen.Size / 2);
        for (int click = 0; click < 20; click++)
        {
            host.Platform.Devices.Release();
            host.Platform.Devices.Press();
        }
        host.Platform.Devices.Release();
        host.Frame(1);
        host.Frames(6);
        host.Tap("here");
        Assert.False(UiPointer.IsTooSoon);
    }

    /// <summary>Its release comes in one long frame, together with more clicks than count.</summary>
    [Fact]
    public void APressEndsWhereItWasLetGoHoweverManyClicksFollow()
    {
        using var host = new TestHost();
        var heard = new List<string>();
        Canvas.Make("canvas").Holding(Button("here", heard));
        var devices = host.Platform.Devices;
        host.Press(Screen.Size / 2);
        devices.Release();
        devices.Next.Pointer = new(5, 5);
        for (int click = 0; click < 3; click++)
        {
            devices.Press();
            devices.Release();
        }
        host.Frames(10);
        Assert.Equal(["down", "up", "click", "exit"], heard);
    }

    [Fact]
    public void ThroughAHoleOneThingCanBeSeenAndTouched()
    {
        using var host = new TestHost();
        var heard = new List<string>();
        var shade = new HoleGraphic { IsPointerTarget = true, Hole = new(-150, -100, 300, 200), Radius = 50 };
        var cover = SceneObject.Ui("cover").With(shade);
        cover.RectTransform!.Place(0.5f, 0.5f, 0, 0, 800, 600);
        Canvas.Make("canvas").Holding(Button("shown", heard), Button("hidden", heard, 300), cover);
        host.Tap("shown");
        Assert.Equal(["down", "up", "click"], heard);
        Assert.Contains("covered", Assert.Throws<InvalidOperationException>(() => host.Tap("hidden")).Message);

        var painter = new NoPainter();
        cover.GetInParents<Canvas>()!.Paint(painter);
        Assert.Equal(800 * 600 - 300 * 200 + (4 - MathF.PI) * 50 * 50, painter.Area, 100f);
    }

    [Fact]
    public void AShadeCoversTheWholeWindowAroundTheScreen()
    {
        using var host = new TestHost();
        host.Platform.Window.Size = new(1200, 800);
        var canvas = Canvas.Make("canvas").Holding(SceneObject.Ui("shade").With(new HoleGraphic { GoesBeyondScreen = true }));
        canvas.Transform.Children[0].SceneObject.RectTransform!.Fill();
        host.Frame();
        var painter = new NoPainter();
        canvas.Get<Canvas>()!.Paint(painter);
        Assert.Equal(1200 * 800, painter.Area / (Canvas.UnitsPerPixel * Canvas.UnitsPerPixel), 100f);
    }

    [Fact]
    public void APressBeginsInsideTheGamesAreaAndGoesOnAtItsEdge()
    {
        using var host = new TestHost();
        host.Platform.Window.Size = new(1200, 800);
        var (input, next) = (host.Engine.Input, host.Platform.Devices.Next);
        Assert.Equal(new Rect(300, 0, 600, 800), Screen.InWindow);
        next.Pointer = new(100, 400);
        host.Platform.Devices.Press();
        host.Frame();
        // Sliding in with the button down is no press either.
        next.Pointer = new(310, 400);
        host.Frame();
        Assert.False(input.IsDown());
        host.Release();

        host.Press(new(10, 400));
        next.Pointer = new(100, 900);
        host.Frame();
        Assert.Equal((true, new Vector2(0, 799)), (input.IsDown(), input.Pointer));

        // The window loses the focus and gets it back: the button is let go once, though the finger is still on it.
        host.Platform.Window.IsFocused = false;
        host.Frame();
        Assert.Equal((false, true), (input.IsDown(), input.WasReleased()));
        host.Platform.Window.IsFocused = true;
        host.Frame();
        Assert.Equal((false, false), (input.IsDown(), input.WasReleased()));
    }

    /// <summary>A button that reaches over the screen's edge ends there.</summary>
    [Fact]
    public void BesideTheGamesAreaOnlyWhatFillsTheWindowIsPressed()
    {
        using var host = new TestHost();
        host.Platform.Window.Size = new(1200, 800);
        var (onButton, onShade) = (new List<string>(), new List<string>());
        var (button, shade) = (Button("button", onButton, -Canvas.Size.X / 2), Button("shade", onShade));
        shade.Get<Panel>()!.GoesBeyondScreen = true;
        shade.RectTransform!.Fill();
        Canvas.Make("canvas").Holding(shade, button);
        Assert.Equal((1, 0), Press(10));
        Assert.Equal((1, 1), Press(-10));
        shade.SetActive(false);
        Assert.Equal((1, 1), Press(-10));

        (int OnButton, int OnShade) Press(float x)
        {
            host.TapAt(new(x, 400));
            return (onButton.Count(static what => what == "click"), onShade.Count(static what => what == "click"));
        }
    }

    [Fact]
    public void WhatIsDraggedIsDroppedOnWhatLiesUnderThePointer()
    {
        using var host = new TestHost();
        var heard = new List<string>();
        SceneObject Box(string name, float x, params ReadOnlySpan<PointerEventKind> kinds)
        {
            var events = new PointerEventList();
            foreach (var kind in kinds) events.Listen(kind, pointer => heard.Add($"{name} {kind} {pointer.Dragged?.Name}".Trim()));
            var box = SceneObject.Ui(name).With(new TouchArea(), events);
            box.RectTransform!.Place(0.5f, 0.5f, x, 0, 200, 200);
            return box;
        }
        Canvas.Make("canvas").Holding(
            Box("coin", 0, PointerEventKind.Click, PointerEventKind.BeginDrag, PointerEventKind.EndDrag), Box("purse", 300, PointerEventKind.Drop));

        host.Press(Screen.Size / 2);
        host.MovePointer(Screen.Size / 2 + new Vector2(UiPointer.DragThreshold / 2, 0));
        host.Release();
        host.Press(Screen.Size / 2);
        host.MovePointer(Screen.Size / 2 + new Vector2(300 / Canvas.UnitsPerPixel, 0));
        host.Release();
        Assert.Equal(["coin Click", "coin BeginDrag coin", "purse Drop coin", "coin EndDrag coin"], heard);
    }

    [Fact]
    public void WhatLiesInFrontOrForbidsThePointerKeepsItFromAButton()
    {
        using var host = new TestHost();
        var heard = new List<string>();
        var canvas = Canvas.Make("canvas").Holding(Button("here", heard));
        var cover = Canvas.Make("cover", sortingOrder: 5).With(new TouchArea());
        Assert.Contains("covered", Assert.Throws<InvalidOperationException>(() => host.Tap("here")).Message);
        cover.SetActive(false);
        canvas.Add(new CanvasGroup { BlocksPointer = false });
        Assert.Contains("touched", Assert.Throws<InvalidOperationException>(() => host.Tap("here")).Message);
        canvas.Find("here")!.RectTransform!.AnchoredPosition = new(2000, 0);
        Assert.Contains("off the screen", Assert.Throws<InvalidOperationException>(() => host.Tap("here")).Message);
        Assert.Empty(heard);
    }

    [Fact]
    public void WhatComesUpUnderATappingFingerIsNotMeantUnlessItMovesUpInItsList()
    {
        using var host = new TestHost();
        var list = SceneObject.Ui("list").With(new ScrollArea()).Holding(Button("first", []), Button("second", []));
        var canvas = Canvas.Make("canvas").Holding(list);
        host.Tap("second");
        canvas.Find("second")!.SetActive(false);
        host.Frames(3);
        host.Tap("first");
        Assert.False(UiPointer.IsTooSoon);
        canvas.Holding(SceneObject.Ui("window").With(new ScrollArea()).Holding(Button("buy", [])));
        host.Frames(3);
        // When the machine stalls, the player sees no more of it.
        host.Frame(1);
        host.Tap("buy");
        Assert.True(UiPointer.IsTooSoon);
        host.Run(0.5f);
        host.Tap("buy");
        Assert.False(UiPointer.IsTooSoon);
    }

    /// <summary>A quick player lets go and presses again within one frame. Only in a stall he does so because nothing happens.</summary>
    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(1, true)]
    public void ASecondTapIsMeantUnlessTheMachineStalls(float frame, bool isTooSoon)
    {
        using var host = new TestHost();
        Canvas.Make("canvas").Holding(Button("here", []));
        host.Press(Screen.Size / 2);
        host.Platform.Devices.Release();
        host.Platform.Devices.Press();
        host.Frame(frame);
        host.Frame();
        Assert.Equal((true, isTooSoon), (host.Engine.Input.WasPressed(), UiPointer.IsTooSoon));

        // The first tap may itself be what the machine stalls over.
        host.Release();
        host.Run(1);
        host.Tap("here");
        host.Platform.Devices.Press();
        host.Frame(frame);
        Assert.Equal((true, isTooSoon), (host.Engine.Input.WasPressed(), UiPointer.IsTooSoon));
    }

    [Fact]
    public void AListThatScrollsTakesThePressFromTheButtonUnderTheFinger()
    {
        using var host = new TestHost();
        var heard = new List<string>();
        var area = new ScrollArea();
        var list = SceneObject.Ui("list").With(new TouchArea(), new ClipArea(), area);
        list.RectTransform!.Place(0.5f, 0.5f, 0, 0, 600, 400);
        var rows = SceneObject.Ui("rows").With(new VerticalLayout { FitsHeight = true });
        rows.RectTransform!.Place(0.5f, 1, 0, 0, 600, 100);
        rows.RectTransform!.Pivot = new(0.5f, 1);
        for (int i = 0; i < 10; i++) rows.Holding(Button($"row {i}", heard));
        int moves = 0;
        area.Moved.AddListener(_ => moves++);
        area.Content = rows.RectTransform;
        Canvas.Make("canvas").Holding(list.Holding(rows));

        Assert.Equal(1000, rows.RectTransform!.Size.Y);
        host.Tap("row 1");
        Assert.Equal(["down", "up", "click"], heard);
        heard.Clear();
        Throw();
        Assert.Equal(["down", "cancel"], heard.Where(what => what != "exit"));
        float thrown = area.Position.Y;
        Assert.True(thrown > 0.05f && moves > 0);
        host.Frames(3);
        Assert.True(area.Position.Y > thrown);

        // A touch stops the list and presses nothing; the next one does.
        heard.Clear();
        host.TapAt(Screen.Size / 2);
        float stopped = area.Position.Y;
        host.Frames(3);
        Assert.Equal((0, stopped), (heard.Count(static what => what == "down"), area.Position.Y));
        host.TapAt(Screen.Size / 2);
        Assert.Contains("click", heard);

        // Nor does a touch press anything while the list comes back from beyond its end, on a slow machine either.
        area.Position = new(0, 1);
        heard.Clear();
        host.Pace = 0.1f;
        Throw();
        host.Frames(2);
        host.TapAt(Screen.Size / 2);
        Assert.DoesNotContain("click", heard);
        host.Pace = TestHost.FrameTime;

        // The list also stops under a touch on rows that are switched off.
        area.Position = default;
        Throw();
        rows.Add(new CanvasGroup { IsInteractable = false });
        host.TapAt(Screen.Size / 2);
        stopped = area.Position.Y;
        host.Frames(3);
        Assert.Equal(stopped, area.Position.Y);
        Throw();
        Assert.True(area.Position.Y > stopped);
        host.Run(2);
        Assert.InRange(area.Position.Y, 0, 1);

        void Throw()
        {
            host.Press(Screen.Size / 2);
            host.MovePointer(Screen.Size / 2 + new Vector2(0, 80));
            host.Release();
        }
    }

    /// <summary>The list shows three rows and a half; the soft end hides what is left of the fourth.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 8f)]
    public void WhatAListHidesIsShownByATapAndPressedByTheNext(float frame)
    {
        using var host = new TestHost();
        var heard = new List<string>();
        var rows = SceneObject.Ui("rows").With(new VerticalLayout { FitsHeight = true });
        rows.RectTransform!.Place(0.5f, 1, 0, 0, 600, 100);
        rows.RectTransform!.Pivot = new(0.5f, 1);
        for (int i = 0; i < 5; i++) rows.Holding(Button($"row {i}", heard));
        var area = new ScrollArea { Content = rows.RectTransform, Soft = (0, 30) };
        var list = SceneObject.Ui("list").With(new TouchArea(), new ClipArea(), area).Holding(rows);
        list.RectTransform!.Place(0.5f, 0.5f, 0, 0, 600, 370);
        // Windows are shown smaller where there is little room.
        list.Transform.LocalScale = new(0.8f);
        Canvas.Make("canvas").Holding(list);
        host.Frame();

        var edge = list.RectTransform.ScreenRect.Min + new Vector2(300, 60) * 0.8f / Canvas.UnitsPerPixel;
        host.TapAt(edge);
        Assert.Empty(heard);
        for (int i = 0; i < 0.5f / frame; i++) host.Frame(frame);
        Assert.Equal((400 + 30 - 370) / 130f, area.Position.Y, 0.01f);
        host.Tap("row 3");
        Assert.Equal(["down", "up", "click"], heard);

        // At its end nothing is hidden any more.
        area.Position = new(0, 1);
        heard.Clear();
        host.Tap("row 4");
        Assert.Equal(["down", "up", "click"], heard.Where(static what => what != "exit"));
    }
}
