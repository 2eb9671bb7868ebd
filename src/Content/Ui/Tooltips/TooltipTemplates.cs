using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Tooltips;

namespace Content.Ui.Tooltips;

/// <summary>The short notes over the game. The game enlarges them, so they are made small. Their one animation also hides them again.</summary>
static class TooltipTemplates
{
    const string Label = "tooltips";

    /// <summary>In front of the popups: notes also appear over counters in these.</summary>
    const int SortingOrder = 300;

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate(Label, "TooltipsCanvas", Layer, Label);
        catalogue.AddTemplate(Label, "tooltip_label", Note, Label);
        catalogue.AddTemplate(Label, "tooltip_reward", Reward, Label);
        catalogue.AddTemplate(Label, "tooltip_charger", Charger, Label);
        catalogue.AddTemplate(Label, "tooltip_sprite", Picture, Label);
    }

    static SceneObject Layer()
    {
        var canvas = Canvas.Make("tooltips", SortingOrder);
        return canvas.With(new TooltipsContainer { Container = canvas.Transform });
    }

    /// <summary>A plate as wide as its text, which may have several lines.</summary>
    static SceneObject Note()
    {
        var text = Texts.Ink(22);
        var plate = SceneObject.Ui("plate")
            .With(
                new Panel { Style = Plates.Note with { Radius = 24, RimWidth = 4 } },
                new HorizontalLayout { Padding = new(26, 14, 26, 16), FitsWidth = true, FitsHeight = true })
            .Holding(SceneObject.Ui("text").With(text, new LayoutElement { FitsText = true })).At(0, 0, 0, 0);
        var view = new TextOnlyTooltipView();
        view.TextUpdated.AddListener(shown => text.Text = shown);
        view.TextUpdated.AddListener(static _ => Sound.Play("tooltip"));
        return Make(view, plate, (clip, group) => clip
            .Fade(group, 0, 1, end: 0.06f).Fade(group, 1, 0, Ease.InQuad, 0.85f)
            .Scale(plate.Transform, 0.5f, 1, Ease.OutBack, end: 0.16f));
    }

    /// <summary>A number with its picture that rises and fades over what receives the reward.</summary>
    static SceneObject Reward()
    {
        // As narrow as its text. At the edge of the screen, a wider element would be moved aside without need.
        var text = Texts.Amount("text", Texts.White(36)).With(new LayoutElement { FitsText = true });
        var number = SceneObject.Ui("number").With(new HorizontalLayout { FitsWidth = true, FitsHeight = true }).Holding(text).At(0, 0, 0, 0);
        var view = new TextOnlyTooltipView();
        view.TextUpdated.AddListener(text.Text().SetText);
        view.TextUpdated.AddListener(static _ => Sound.Play("tooltip"));
        return Make(view, number, (clip, group) => clip
            .Fade(group, 0, 1, end: 0.08f).Fade(group, 1, 0, Ease.InQuad, 0.7f)
            .Slide(number.RectTransform!, new(0, 20), new(0, 74), Ease.OutCubic)
            .Scale(number.Transform, 0.4f, 1, Ease.OutBack, end: 0.25f));
    }

    /// <summary>Shown when a charger gives its energy away.</summary>
    static SceneObject Charger()
    {
        var bolt = Pictures.Of("speedup").At(0, 0, 70, 70);
        var ring = new Panel { Style = new() { Radius = 60, Ring = 7, Top = Color.Of(0xBFFF9A), Bottom = Color.Of(0x58D64A) } };
        var wave = SceneObject.Ui("wave").With(ring).At(0, 0, 120, 120);
        return Make(new AnimationOnlyTooltipView(), SceneObject.Ui("flash").Holding(wave, bolt).At(0, 0, 0, 0), (clip, group) => clip
            .Do(0, static () => Sound.Play("charger_full")).Fade(group, 0, 1, end: 0.05f).Fade(group, 1, 0, Ease.InQuad, 0.8f)
            .Scale(wave.Transform, 0.2f, 1.15f, Ease.OutCubic, end: 0.6f)
            .Value(alpha => ring.Color = Color.White.WithAlpha(alpha), 1, 0, Ease.InQuad, end: 0.6f)
            .Scale(bolt.Transform, 0.3f, 1, Ease.OutBack, end: 0.25f).Turn(bolt.Transform, new(0, 0, 0), new(0, 0, -14), Ease.InOutSine, 0.4f));
    }

    /// <summary>A picture that is shown for a moment.</summary>
    static SceneObject Picture()
    {
        var image = new Image();
        var picture = SceneObject.Ui("picture").With(image).At(0, 0, 110, 110);
        var view = new SpriteOnlyTooltipView();
        view.SpriteNameUpdated.AddListener(name => image.Sprite = EngineHost.Current.Sprites.Find(name));
        return Make(view, picture, (clip, group) => clip
            .Fade(group, 0, 1, end: 0.06f).Fade(group, 1, 0, Ease.InQuad, 0.8f)
            .Scale(picture.Transform, 0.3f, 1, Ease.OutBack, end: 0.25f).Scale(picture.Transform, 1, 1.25f, Ease.InQuad, 0.8f));
    }

    static SceneObject Make(TooltipView view, SceneObject content, Func<AnimationClip, CanvasGroup, AnimationClip> show)
    {
        var group = new CanvasGroup { BlocksPointer = false };
        var sized = SceneObject.Ui("size").With(new StaysOnScreen()).Holding(content).At(0, 0, 0, 0);
        view.SizeChanged.AddListener(size => sized.Transform.LocalScale = size);
        return SceneObject.Ui("tooltip").Holding(sized).At(0, 0, 0, 0, 0, 0)
            .With(group, view, new AnimatorProxy(), new Animator().State(show(new("show"), group)).State(new AnimationClip("hide", 0.15f).Fade(group, 1, 0)));
    }
}
