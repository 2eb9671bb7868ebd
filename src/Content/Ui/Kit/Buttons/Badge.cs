using Services.Attention;

namespace Content.Ui.Kit;

/// <summary>Calls for attention at the upper right corner of a button, and hops now and then.</summary>
public sealed class Badge : Component
{
    const float Interval = 4;

    float _left = Interval;

    public static SceneObject Make(string name = "badge", string text = "!", float size = 58) => SceneObject.Ui(name)
        .With(new Panel { Style = Plates.Badge with { Radius = size / 2 } }, new Badge())
        .Holding(Texts.Open("number", new Label { Text = text, Size = size * 0.66f }).Filling())
        .At(1, 1, -14, -8, size, size);

    /// <summary>Covers a whole button, and is shown when the game has a reason to call for attention.</summary>
    public static SceneObject OnCall(out AttentionMarkViewComponent mark)
    {
        var group = new CanvasGroup { Alpha = 0 };
        mark = new() { AttentionContainerCanvasGroup = group };
        return SceneObject.Ui("attention").With(group, mark).Holding(Make()).Filling();
    }

    protected override void OnUpdate(float delta)
    {
        _left -= delta;
        if (_left > 0) return;
        _left = Interval;
        SceneObject.Hop();
    }
}
