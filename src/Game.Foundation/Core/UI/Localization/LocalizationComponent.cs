using Core.UI.Texts;

namespace Core.UI.Localization;

/// <summary>Gives a text of a template its words when it starts.</summary>
public class LocalizationComponent : Component
{
    public bool RunOnStart { get; set; } = true;
    public TextProxy? TextControl { get; set; }
    public string LocalizationKey { get; set; } = "";
    public EngineEventString TextChanged { get; } = new();

    public void UpdateText()
    {
        string text = GlobalRegs.Regs.Resolve<ILocalizationService>()?.Get(LocalizationKey) ?? "";
        TextControl.OrNull()?.SetText(text);
        TextChanged.Invoke(text);
    }

    /// <summary>At once, so that nobody sees a button without its word; again at the start, for screens that stand before the texts are there.</summary>
    protected override void OnCreated() => OnStart();

    protected override void OnStart()
    {
        if (RunOnStart) UpdateText();
    }
}
