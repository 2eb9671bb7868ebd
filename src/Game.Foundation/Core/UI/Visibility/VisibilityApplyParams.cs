namespace Core.UI.Visibility;

public readonly record struct VisibilityApplyParams(
    VisibilityParams VisibilityParams,
    Action? ShownImmediate = null,
    Action? HiddenImmediate = null,
    Action? BeforeEnabledWithAnimation = null,
    Action? AfterEnabledWithAnimation = null,
    Action? BeforeDisabledWithAnimation = null,
    Action? AfterDisabledWithAnimation = null);
