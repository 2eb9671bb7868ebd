namespace Engine;

/// <summary>
/// Shows the chosen one of several texts; a click opens the list of all. The template gives the list and one row of it, made by
/// <see cref="SceneObject.Repeatable"/>.
/// </summary>
public sealed class Dropdown : Component, IPointerClick
{
    readonly List<SceneObject> _rows = [];
    IReadOnlyList<string> _options = [];
    int _value = -1;

    /// <summary>Where the chosen text stands.</summary>
    public required Label Caption { get; init; }

    /// <summary>Holds the rows; shown while the player chooses.</summary>
    public required SceneObject List { get; init; }

    /// <summary>Its label shows the option.</summary>
    public required SceneObject Row { get; init; }

    /// <summary>With the index of the option.</summary>
    public EngineEvent<int> ValueChanged { get; } = new();

    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            _options = [.. value];
            _value = Math.Min(Math.Max(_value, 0), _options.Count - 1);
            Close();
            ShowCaption();
        }
    }

    /// <summary>-1 while nothing is chosen.</summary>
    public int Value
    {
        get => _value;
        set
        {
            int index = Math.Clamp(value, -1, _options.Count - 1);
            if (_value == index) return;
            _value = index;
            ShowCaption();
            ValueChanged.Invoke(index);
        }
    }

    public bool IsOpen => List.ActiveSelf;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOpen) Close();
        else Open();
    }

    protected override void OnCreated()
    {
        Row.SetActive(false);
        Close();
    }

    protected override void OnDisabled() => Close();

    void Open()
    {
        foreach (var (index, option) in _options.Index())
        {
            var row = Row.Clone();
            row.GetInChildren<Label>(includeInactive: true)!.Text = option;
            row.Add(new PointerEventList()).Listen(PointerEventKind.Click, _ =>
            {
                Value = index;
                Close();
            });
            row.SetActive(true);
            _rows.Add(row);
        }
        List.SetActive(true);
    }

    void Close()
    {
        List.SetActive(false);
        foreach (var row in _rows) row.Destroy();
        _rows.Clear();
    }

    void ShowCaption() => Caption.Text = _value < 0 ? "" : _options[_value];
}
