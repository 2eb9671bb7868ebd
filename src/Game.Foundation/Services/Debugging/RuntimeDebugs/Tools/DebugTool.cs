namespace Services.Debugging.RuntimeDebugs.Tools;

/// <summary>Something for developers that lies over the game: made when it is first shown, gone when it is hidden.</summary>
public sealed class DebugTool(Template template)
{
    SceneObject? _toolInst;

    public SceneObject ToolInst => _toolInst.Exists() ? _toolInst : _toolInst = template.Make();

    public void Show() => ToolInst.SetActive(true);

    public void Hide()
    {
        if (_toolInst.Exists()) _toolInst.Destroy();
    }
}
