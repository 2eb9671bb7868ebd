using Content.Ui.Kit;

namespace Content.Challenges.Screens;

/// <summary>The place of one egg's gift: a question at first, then the gift and its stars.</summary>
public sealed class LuckyCell
{
    public const float Width = 266, Height = 300;

    const int Most = 5;

    readonly Image _picture = new();
    readonly Label _count = Texts.White(56);
    readonly SceneObject _card, _question;
    readonly SceneObject[] _stars = new SceneObject[Most];

    public LuckyCell()
    {
        for (int i = 0; i < Most; i++) _stars[i] = Pictures.Of("star").Sized(46, 46);
        _question = SceneObject.Ui("question").With(new Panel { Style = Plates.Well with { Radius = 44 } }).Filling()
            .Holding(Pictures.Of("egg").At(0, 6, 150, 150));
        _question.Find("picture")!.Get<Image>()!.Color = Color.Of(0xE3C49C, 0.55f);
        _card = SceneObject.Ui("card").With(new Panel { Style = Plates.Cell(0xD6ECFF) }).Filling().Holding(
            SceneObject.Ui("picture").With(_picture).At(0, 34, 180, 180), Texts.Open("count", _count).At(0.5f, 0, 0, 52, Width - 30, 66),
            SceneObject.Ui("stars").With(new HorizontalLayout { Spacing = new(-4, 0), Align = new(0.5f, 0.5f) }).At(0.5f, 1, 0, 2, Width, 50).Holding(_stars));
        Element = SceneObject.Ui("gift").Sized(Width, Height).Holding(_question, _card).With(new Animator()
            .State(new AnimationClip("Preview").Scale(_card.Transform, 0, 0), isDefault: true)
            .State(new AnimationClip("Hidden").Scale(_card.Transform, 0, 0))
            .State(new AnimationClip("Done").Scale(_card.Transform, 0, 1, Ease.OutBack, end: 0.4f)));
    }

    public SceneObject Element { get; }

    /// <summary>They grow one after the other.</summary>
    public IReadOnlyList<SceneObject> Stars => _stars;

    public void Show(string sprite, string count, uint tint)
    {
        _picture.Sprite = EngineHost.Current.Sprites.Find(sprite);
        _count.Text = count;
        _card.Get<Panel>()!.Style = Plates.Cell(tint);
    }

    public void ShowStars(int count)
    {
        for (int i = 0; i < Most; i++) _stars[i].SetActive(i < count);
    }
}
