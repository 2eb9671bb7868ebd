using Core.UI.Buttons;

namespace Content.Ui.Kit;

public static class Toggles
{
    /// <summary>A row of paper with a picture, a text and a switch at its end. All of it can be pressed.</summary>
    public static SceneObject Row(string name, string picture, string textKey)
    {
        var track = new Panel();
        var (on, off) = (Texts.Fixed("TOGGLE_ON", Texts.White(34, Palette.Yes.Edge)), Texts.Fixed("TOGGLE_OFF", Texts.White(34, Palette.NotAvailable.Edge)));
        var knob = SceneObject.Ui("knob").With(new Panel
        {
            Style = new() { Radius = 37, Top = Color.White, Bottom = Color.Of(0xF3DFD0), RimWidth = 5, Shadow = 0.35f, ShadowDrop = 5 },
        });
        return SceneObject.Ui(name)
            .With(new Panel { Style = Plates.Card, IsPointerTarget = true }, new ToggleEx(), new ToggleLook { Track = track, Knob = knob, On = on, Off = off })
            .Holding(
                Pictures.Of(picture).At(0, 0.5f, 73, 2, 108, 108),
                Texts.Fixed(textKey, new Label { Size = 52, Color = Color.Of(Palette.Ink), Align = TextAlign.Left }).Filling(155, 0, 215),
                SceneObject.Ui("switch").With(track).At(1, 0.5f, -111, 0, 170, 82)
                    .Holding(on.At(-32, 0, 80, 60), off.At(32, 0, 80, 60), knob.At(44, 0, 74, 74)))
            .Sized(790, 130);
    }

    /// <summary>The switch is pale until it is known whether the change has succeeded.</summary>
    public static void ShowBusy(this SceneObject row, bool isBusy) =>
        row.Get<ToggleLook>()!.Track.SceneObject.GetOrAdd<CanvasGroup>().FadeTo(isBusy ? 0.5f : 1, 0.2f);

    public static ToggleEx Toggle(this SceneObject element) => element.Get<ToggleEx>()!;
}
