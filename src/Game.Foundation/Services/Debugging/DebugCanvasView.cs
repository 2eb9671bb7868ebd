using Core.UI.Buttons;
using Core.UI.Texts;

namespace Services.Debugging.RuntimeDebugs;

/// <summary>The console as it is seen: a button that opens it, tabs in the order in which they were first named, and a list for each.</summary>
public sealed class DebugCanvasView : Component
{
    readonly Dictionary<string, DebugSectionInfo> _sectionViews = [];

    public required ToggleEx VisibilityButton { get; init; }
    public required CanvasGroup VisibilityButtonCanvasGroup { get; init; }

    /// <summary>The panel without the button.</summary>
    public required SceneObject Bounds { get; init; }

    public required Transform TabsRoot { get; init; }

    /// <summary>A toggle with a <see cref="DebugTextView"/>.</summary>
    public required Template TabTemplate { get; init; }

    public required Transform ContentsRoot { get; init; }

    /// <summary>A page that holds a column.</summary>
    public required Template LayoutTemplate { get; init; }

    /// <summary>A button with a <see cref="DebugTextView"/>.</summary>
    public required Template ActionButtonViewTemplate { get; init; }

    /// <summary>A <see cref="DebugTextView"/>.</summary>
    public required Template InfoTextViewTemplate { get; init; }

    /// <summary>An invisible button still works.</summary>
    public bool IsDebugCanvasSwitcherButtonVisible
    {
        get => VisibilityButtonCanvasGroup.Alpha > 0;
        set => VisibilityButtonCanvasGroup.Alpha = value ? 1 : 0;
    }

    public void AddButton(string tabName, string actionName, Func<string>? buttonNameGetter, Action? action)
    {
        var button = AddEntry(ActionButtonViewTemplate, tabName, actionName, buttonNameGetter);
        if (action is not null) button.Get<ButtonEx>()!.Clicked += action;
    }

    public void AddInfoText(string tabName, string name, Func<string> infoTextGetter) => AddEntry(InfoTextViewTemplate, tabName, name, infoTextGetter);

    public void RemoveButton(string actionName)
    {
        foreach (var section in _sectionViews.Values) section.ContentRoot.SceneObject.Find(actionName)?.Destroy();
    }

    public void OpenTab(string tabName)
    {
        if (_sectionViews.TryGetValue(tabName, out var section)) section.Tab.ExternalClick();
    }

    protected override void OnCreated()
    {
        VisibilityButton.StateChanged += Bounds.SetActive;
        Bounds.SetActive(false);
    }

    SceneObject AddEntry(Template template, string tabName, string name, Func<string>? textGetter)
    {
        var entry = template.Make();
        entry.Name = name;
        entry.Transform.SetParent(SectionOf(tabName).ContentRoot);
        entry.Get<DebugTextView>()!.TextGetter = textGetter;
        return entry;
    }

    DebugSectionInfo SectionOf(string tabName)
    {
        if (_sectionViews.TryGetValue(tabName, out var known)) return known;
        SceneObject tab = TabTemplate.Make(), page = LayoutTemplate.Make();
        tab.Name = page.Name = tabName;
        tab.Transform.SetParent(TabsRoot);
        page.Transform.SetParent(ContentsRoot);
        tab.Get<DebugTextView>()!.TextGetter = () => tabName;
        var section = new DebugSectionInfo(tab.Get<ToggleEx>()!, page, page.GetInChildren<VerticalLayout>(includeInactive: true)!.Transform);
        _sectionViews.Add(tabName, section);
        section.Tab.StateChanged += _ => Show(section);
        page.SetActive(false);
        if (_sectionViews.Count == 1) Show(section);
        return section;
    }

    /// <summary>One page is always open.</summary>
    void Show(DebugSectionInfo shown)
    {
        foreach (var section in _sectionViews.Values)
        {
            section.Tab.SetState(section == shown, withEventRise: false);
            section.LayoutRoot.SetActive(section == shown);
        }
    }
}

/// <param name="LayoutRoot">The page, which is seen while its tab is open.</param>
/// <param name="ContentRoot">The list on the page.</param>
public sealed record DebugSectionInfo(ToggleEx Tab, SceneObject LayoutRoot, Transform ContentRoot);

/// <summary>A line of text that is read anew every frame: the label of a button, or a line of its own.</summary>
public sealed class DebugTextView : Component
{
    public required ITextHandler NameTextView { get; init; }

    public Func<string>? TextGetter { get; set; }

    protected override void OnUpdate(float delta) => NameTextView.SetText(TextGetter?.Invoke() ?? "");
}
