using System.Numerics;
using Core.Registry;
using Core.UI;
using Core.UI.Elements;
using Core.UI.Layout;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class LayoutTests : IDisposable
{
    readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void PanelsLeaveBandsToWhoeverNeedsThem()
    {
        _host.Platform.Window.Size = new(540, 1200);
        var proxy = new CanvasOffsetsProxy(new DefaultCanvasOffsets());
        GlobalRegs.Regs.Bind<ICanvasOffsetsProvider>(proxy);
        var panel = SceneObject.Ui("panel").With(new SafeAreaComponent());
        Canvas.Make("canvas").Holding(panel);
        _host.Frame();
        Assert.Equal((Vector2.Zero, Vector2.One), (panel.RectTransform!.AnchorMin, panel.RectTransform.AnchorMax));

        var banner = new Banner();
        proxy.SetCanvasOffsetProvider(banner);
        _host.Frame();
        // The reference is 1920 units high, and has another shape.
        Assert.Equal(1 - 96f / 1920, panel.RectTransform.AnchorMax.Y, 0.0001);
        banner.Show(new(0, 0, 192, 0));
        _host.Frame();
        Assert.Equal((0.1f, 1f), (MathF.Round(panel.RectTransform.AnchorMin.Y, 4), panel.RectTransform.AnchorMax.Y));
    }

    [Fact]
    public void ItemsGoToTheFirstRowWithRoom()
    {
        var row = SceneObject.Repeatable(static () => SceneObject.Ui("row").With(new MultiGridRow { MaxItemsCount = 4 }));
        row.SetActive(false);
        var grid = SceneObject.Ui("grid").Holding(row).Add(new MultiGrid { RowTemplate = row });
        foreach (int size in (int[])[3, 2, 1, 5])
        {
            var item = SceneObject.Ui($"item{size}").Add(new MultiGridItem { MultiGridSize = size });
            grid.AddItem(item);
        }
        var rows = grid.Transform.Children.Select(static line => string.Join(' ', line.Children.Select(static item => item.SceneObject)));
        Assert.Equal(["", "item3 item1", "item2", ""], rows);
    }

    [Fact]
    public void AnElementTakesTheSettingsOfItsTwin()
    {
        var target = SceneObject.Ui("target").Add(new Panel());
        var tablet = SceneObject.Ui("tablet").Add(new Panel { Style = new() { Radius = 7 }, Color = Color.Of(0xFF0000) });
        var element = target.SceneObject.Add(new AdaptiveElement { AdaptType = AdaptTypeEnum.Manually, Target = target, Tablet = tablet });
        element.AdaptByDeviceType(isTablet: true);
        Assert.Equal((7, tablet.Color, "target"), (target.Style.Radius, target.Color, target.SceneObject.Name));
        element.AdaptByState("unknown");
        element.AdaptByDeviceType(isTablet: false);
        Assert.Equal(7, target.Style.Radius);

        Label text = SceneObject.Ui("text").Add(new Label { Text = "<own>", IsPlain = true }), twin = SceneObject.Ui("twin").Add(new Label { IsAtTop = true });
        AdaptiveUtils.CopyComponent(twin, text, searchInBaseClass: false, []);
        Assert.Equal(("<own>", true, true), (text.Text, text.IsPlain, text.IsAtTop));
    }

    [Fact]
    public void SwitchersFindTheirKey()
    {
        SceneObject a = SceneObject.Ui("a"), b = SceneObject.Ui("b");
        var switcher = SceneObject.Ui("switcher").Add(new TargetSwitcher(("Gold", a), ("Dice", b)));
        switcher.Switch("GOLD");
        Assert.Equal((true, false), (a.ActiveSelf, b.ActiveSelf));
        switcher.Switch("none");
        Assert.False(a.ActiveSelf);

        CustomProgressBarView.Step[] steps = [new(0), new(1), new(2)];
        string shown = "";
        foreach (var step in steps)
        {
            step.Shown.AddListener(() => shown += "+");
            step.Hidden.AddListener(() => shown += "-");
        }
        new CustomProgressBarView(steps).SetProgress(1);
        Assert.Equal("++-", shown);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(411, 960)]
    public void TheScreenIsMeasuredAlikeByAll(int width, int height)
    {
        _host.Platform.Window.Size = new(width, height);
        var camera = new SceneObject("camera").With(new Camera());
        camera.Transform.Position = new(0, 0, -10);
        var point = UIUtils.ConvertSceneCoordinatesToCanvasCoordinates(new(1, 1, 0));
        var element = SceneObject.Ui("element");
        Canvas.Make("canvas").Holding(element);
        element.RectTransform!.AnchoredPosition = point;
        var pixel = Camera.Active!.WorldToScreen(new(1, 1, 0));
        Assert.True(Vector2.Distance(new(pixel.X, pixel.Y), new(element.Transform.Position.X, element.Transform.Position.Y)) < 0.01f);
        Assert.Equal(new Rect(10, Screen.Height - 20, 20, 15), UIUtils.GetScreenRect(new(10, 20), new(30, 5)));
    }

    sealed class Banner : ICanvasOffsetsProvider
    {
        public CanvasOffsets Offsets { get; private set; } = new(96, 0, 0, 0);
        public event Action<CanvasOffsets>? OffsetsChanged;
        public void Show(CanvasOffsets offsets) => OffsetsChanged?.Invoke(Offsets = offsets);
    }
}
