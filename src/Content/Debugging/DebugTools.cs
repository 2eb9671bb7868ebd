using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Layout;
using Core.Utilities;
using Plovrick.DebugSystem;
using Services.Debugging.RuntimeDebugs;

namespace Content.Debugging;

/// <summary>
/// The developers' console and the panels that it opens. Players don't see their texts, so these stand here and not in the text tables.
/// </summary>
static class DebugTools
{
    /// <summary>In front of everything, even the loading picture.</summary>
    const int SortingOrder = 2000;

    static readonly ButtonShape Entry = new(0, 78, 28, 10, 36);
    static readonly PlateStyle Closed = Plates.Lit(Palette.NotAvailable, 22), Open = Plates.Lit(Palette.Go, 22);

    public static void Register()
    {
        Register("DebugPanel", Console);
        Register("LogConsole", Logs);
        Register("PerformanceMonitor", Performance);
        Register("DebugMenu", Menu);

        static void Register(string name, Func<SceneObject> build) => Resources.Register($"Tools/{name}", () => new Template(name, build));
    }

    static SceneObject Console()
    {
        SceneObject
            tabs = SceneObject.Ui("tabs").With(new GridLayout { Cell = new(187, 54), Spacing = new(8), FitsHeight = true }),
            pages = SceneObject.Ui("pages").With(new LayoutElement { Flexible = 1 }),
            panel = SceneObject.Ui("debug_panel")
                .With(new Panel { Style = Plates.Night, IsPointerTarget = true }, new VerticalLayout { Padding = new(24), Spacing = new(20), Stretches = true })
                .Holding(tabs, pages);
        var (toggle, group) = (new ToggleEx(), new CanvasGroup());
        var view = new DebugCanvasView
        {
            VisibilityButton = toggle, VisibilityButtonCanvasGroup = group, Bounds = panel,
            TabsRoot = tabs.Transform, TabTemplate = new("tab", Tab),
            ContentsRoot = pages.Transform, LayoutTemplate = new("page", Page),
            ActionButtonViewTemplate = new("action", Action), InfoTextViewTemplate = new("info", Info),
        };
        var text = Texts.White(30);
        text.Text = "DEV";
        var button = SceneObject.Ui("debug_switch")
            .With(toggle, group, new Panel { Style = Plates.Night, IsPointerTarget = true })
            .Holding(SceneObject.Ui("text").With(text).Filling(8, 8, 8, 8));
        return Canvas.Make("debug_canvas", SortingOrder).With(view).Holding(
            SceneObject.Ui("gizmos").With(new GizmoLines()).Filling(),
            SceneObject.Ui("safe_area").With(new SafeAreaComponent()).Holding(panel.Filling(30, 200, 30, 400), button.At(0, 1, 52, -345, 96, 70)));
    }

    static SceneObject Tab()
    {
        var (plate, toggle) = (new Panel { IsPointerTarget = true }, new ToggleEx());
        toggle.TurnedOn.AddListener(() => plate.Style = Open);
        toggle.TurnedOff.AddListener(() => plate.Style = Closed);
        return Saying(SceneObject.Ui("tab").With(plate, toggle), Texts.Open("text", Texts.White(30)));
    }

    static SceneObject Page()
    {
        var column = SceneObject.Ui("column").With(new VerticalLayout { Spacing = new(16), Padding = new(0, 20, 0, 0), Stretches = true, FitsHeight = true });
        var place = column.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        place.SizeDelta = place.AnchoredPosition = default;
        return SceneObject.Ui("page")
            .With(new ClipArea(), new TouchArea(), new ScrollArea { Content = place }).Holding(column).Filling();
    }

    static SceneObject Action()
    {
        var text = Texts.Open("text", Texts.White(36, Palette.Go.Edge));
        return Buttons.Make("action", Entry, Palette.Go, text.Filling(24, 0, 24)).With(new DebugTextView { NameTextView = text.Text() });
    }

    static SceneObject Info()
    {
        var words = Texts.White(32);
        words.Wraps = true;
        var info = Texts.Open("info", words);
        return info.With(new LayoutElement { FitsText = true }, new DebugTextView { NameTextView = info.Text() });
    }

    static SceneObject Saying(SceneObject element, SceneObject text) =>
        element.With(new DebugTextView { NameTextView = text.Text() }).Holding(text.Filling(12, 0, 12));

    /// <summary>The game below can still be seen and touched.</summary>
    static SceneObject Logs()
    {
        var shade = Color.Of(Palette.Night, 0.6f);
        return Canvas.Make("debug_logs", SortingOrder - 1).Holding(SceneObject.Ui("lines")
            .With(
                new Panel { Style = new() { Radius = 24, Top = shade, Bottom = shade } },
                new VerticalLayout { Padding = new(16), Stretches = true, Align = new(0) },
                new LastLogLines())
            .At(0.5f, 1, 45, -360, 830, 32 + LastLogLines.Shown * LastLogLines.LineHeight));
    }

    static SceneObject Performance()
    {
        var text = Texts.White(30);
        return Canvas.Make("debug_performance", SortingOrder - 1).Holding(
            SceneObject.Ui("frames").With(text, new FrameTimes { Text = text }).At(0.5f, 1, 0, -24, 900, 40));
    }

    static SceneObject Menu()
    {
        PlateStyle
            night = Plates.Night with { Radius = 6, RimWidth = 1 },
            button = Plates.Lit(Palette.Go, 5), lit = Plates.Lit(Palette.Play, 5), well = Plates.Trough with { Radius = 5, RimWidth = 1 };
        GuiStyle words = new() { TextStyle = new(0.08f, Color.Of(Palette.Night)) }, middle = words with { Align = TextAlign.Center };
        var skin = new GuiSkin
        {
            Label = words with { Plate = night, HoveredPlate = button },
            Button = middle with { Plate = button, HoveredPlate = lit },
            Field = words with { Plate = well }, Box = middle with { Plate = well }, Track = words with { Plate = well },
            Handle = words with { Plate = lit }, Window = middle with { Plate = night },
            ["Menu Panel"] = words with { Plate = night }, ["Close Button"] = words with { Plate = Plates.Lit(Palette.No, 5), HoveredPlate = lit },
        };
        return Canvas.Make("debug_menu", SortingOrder + 1).Holding(SceneObject.Ui("menu")
            .With(new DebugUISystem { Skin = skin }, new TestRegisterWindow { Actions = ["Demo/Action", "Demo/More/Action"], Windows = ["Demo/Controls"] })
            .Filling());
    }
}
