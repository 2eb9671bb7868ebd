using Core.UI.Texts;

namespace Core.UI.Localization;

/// <summary>Fills a text of a template with its localized words.</summary>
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

    /// <summary>At creation, so that no text is ever seen empty, and again at the start, for screens that are created before the service.</summary>
    protected override void OnCreated() => OnStart();

    protected override void OnStart()
    {
        if (RunOnStart) UpdateText();
    }
}
