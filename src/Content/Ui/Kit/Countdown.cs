using Core.UI.Popups;

namespace Content.Ui.Kit;

/// <summary>Shows how soon the game goes on by itself. It is visible only while that is going to happen.</summary>
public static class Countdown
{
    /// <summary>A ring that runs out around a clock.</summary>
    public static SceneObject Make(float size, out AutoskipView view)
    {
        var ring = Ring.Make("ring", 0.9f * size, 0.12f * size);
        var plate = SceneObject.Ui("plate").With(new Panel { Style = Plates.Night with { Radius = size / 2 } })
            .Holding(ring.Put(0, 0), Pictures.Of("clock").At(0, 0, 0.52f * size, 0.52f * size));
        return SceneObject.Ui("countdown").With(view = Of(plate, left => ring.Get<Ring>()!.Share = left)).Holding(plate.Filling()).Sized(size, size);
    }

    /// <summary>A bar that runs out.</summary>
    public static SceneObject MakeBar(out AutoskipView view)
    {
        var bar = Bar.Make("time left", 320, 42, Palette.Gold);
        view = Of(bar, left => bar.Get<Bar>()!.Share = left);
        return bar;
    }

    static AutoskipView Of(SceneObject shown, Action<float> showLeft)
    {
        var view = new AutoskipView();
        bool isOn = false;
        view.SwitchedOn.AddListener(() => shown.SetActive(isOn = true));
        view.SwitchedOff.AddListener(() => shown.SetActive(isOn = false));
        view.TickNormalized.AddListener(left =>
        {
            showLeft(left);
            // Once it has run out, it would cover what comes next.
            shown.SetActive(isOn && left > 0.001f);
        });
        shown.SetActive(false);
        return view;
    }
}
