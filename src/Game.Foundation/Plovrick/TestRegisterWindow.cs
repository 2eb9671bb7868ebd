namespace Plovrick.DebugSystem;

/// <summary>Shows what a window of the <see cref="DebugUISystem"/> can hold.</summary>
public sealed class TestRegisterWindow : Component
{
    bool _demoToggle;
    string _demoField = "", _demoArea = "";
    float _verticalScroll, _horizontalScroll, _horizontalSlider, _verticalSlider;

    public IReadOnlyList<string> Actions { get; init; } = [];
    public IReadOnlyList<string> Windows { get; init; } = [];

    protected override void OnStart()
    {
        foreach (string path in Actions) DebugUISystem.RegisterAction(path, static () => EngineConsole.Info("Action Called"));
        foreach (string path in Windows) DebugUISystem.RegisterWindow(path, Screen.Size, DrawWindow);
    }

    void DrawWindow()
    {
        Gui.Label("Line");
        Gui.Label("Line");
        Gui.Button("Button");
        _demoToggle = Gui.Toggle(_demoToggle, "Toggle");
        _demoField = Gui.TextField(_demoField);
        _demoArea = Gui.TextArea(_demoArea);
        Gui.Box("Box");
        var scrolled = Gui.ScrollView(new(_horizontalScroll, _verticalScroll), 100, static () =>
        {
            Gui.Label("A long string that wraps.");
            Gui.Label("Line");
            Gui.Label("Line");
            Gui.Label("Line");
            Gui.Label("Line");
            Gui.Button("Button");
        });
        (_horizontalScroll, _verticalScroll) = (scrolled.X, scrolled.Y);
        Gui.Row(static () =>
        {
            Gui.Button("Left");
            Gui.Button("Right");
        });
        Gui.Column(static () =>
        {
            Gui.Button("Top");
            Gui.Button("Bottom");
        });
        _horizontalSlider = Gui.HorizontalSlider(_horizontalSlider, 0, 1);
        _verticalSlider = Gui.VerticalSlider(_verticalSlider, 0, 1);
    }
}
