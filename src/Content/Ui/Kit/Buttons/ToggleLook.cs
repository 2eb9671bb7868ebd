namespace Content.Ui.Kit;

/// <summary>Moves the knob of a switch to its side.</summary>
public sealed class ToggleLook : Component
{
    const float Way = 44;

    Tween? _sliding;

    public required Panel Track { get; init; }
    public required SceneObject Knob { get; init; }
    public required SceneObject On { get; init; }
    public required SceneObject Off { get; init; }

    protected override void OnCreated()
    {
        var toggle = SceneObject.Toggle();
        toggle.TurnedOn.AddListener(() => Show(true));
        toggle.TurnedOff.AddListener(() => Show(false));
        toggle.ClickEvent.AddListener(Sound.Of("toggle"));
        Show(toggle.IsOn);
    }

    void Show(bool isOn)
    {
        var tone = isOn ? Palette.Yes : Palette.NotAvailable;
        Track.Style = new() { Radius = 41, Top = Color.Of(tone.Edge), Bottom = Color.Of(tone.Base), RimWidth = 6, Shadow = 0.16f, ShadowDrop = 4 };
        On.SetActive(isOn);
        Off.SetActive(!isOn);
        _sliding?.Kill();
        _sliding = Knob.RectTransform!.SlideTo(new(isOn ? Way : -Way, 0), 0.14f).SetEase(Ease.OutBack);
    }
}
