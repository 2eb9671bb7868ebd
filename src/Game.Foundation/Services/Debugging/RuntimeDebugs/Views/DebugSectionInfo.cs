using Core.UI.Buttons;

namespace Services.Debugging.RuntimeDebugs.Views;

/// <param name="LayoutRoot">The page, which is seen while its tab is open.</param>
/// <param name="ContentRoot">The list on the page.</param>
public sealed record DebugSectionInfo(ToggleEx Tab, SceneObject LayoutRoot, Transform ContentRoot);
