using System.Numerics;
using Content.Ui.Kit;

namespace Content.Story.Tutorials;

/// <summary>How to merge: a finger draws a cherry onto its twin, again and again; below, the twin still sits in a box.</summary>
public sealed class MergeLesson : Component
{
    const float Apart = 170, Lap = 3.4f, Begin = 0.5f, Arrive = 1.25f, Merge = 1.37f, End = 3.1f;

    static readonly PlateStyle Field = new() { Radius = 56, Top = Color.Of(0xB9A2EC), Bottom = Color.Of(0x9C86DC), RimWidth = 8, Shadow = 0.2f };
    static readonly PlateStyle Dish = new() { Radius = 40, Top = Color.Of(0xFFF3E0), Bottom = Color.Of(0xF6DDBC), Rim = Color.Of(0xE9CDA8), RimWidth = 9 };

    readonly SceneObject _drawn = Pictures.Of("cherry1").At(-Apart, 0, 200, 200), _twin = Pictures.Of("cherry1").At(Apart, 0, 200, 200);
    readonly SceneObject _better = Pictures.Of("cherry2").At(Apart, 4, 224, 224), _hand = Pictures.Of("hand").At(0, 0, 170, 170);
    readonly UiParticles _stars = new() { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 60, Spread = 190, Life = new(0.5f, 0.8f) };
    float _time;

    public static SceneObject Build()
    {
        var lesson = new MergeLesson();
        var boxed = SceneObject.Ui("boxed").With(new Image { Sprite = StoryPictures.Of("crate", 220) }).Sized(214, 214);
        StoryPictures.Take();
        return SceneObject.Ui("merge lesson").Filling().With(lesson).Holding(
            TutorialWindow.Title("TUTORIAL_INFO_MERGE2_TITLE"),
            SceneObject.Ui("field").With(new Panel { Style = Field }).At(0, 262, 790, 360).Holding(
                Cell(-Apart), Cell(Apart), lesson._twin, lesson._better, lesson._drawn, lesson._hand,
                SceneObject.Ui("stars").With(lesson._stars).At(Apart, 0, 10, 10)),
            TutorialWindow.Words("TUTORIAL_INFO_MERGE2_1", -20, 120),
            SceneObject.Ui("box").With(new HorizontalLayout { Spacing = new(16, 0) }, new Panel { Style = Plates.Well }).At(0, -206, 790, 230).Holding(
                Pictures.Of("cherry1").Sized(150, 150), Arrow(), boxed.Holding(Pictures.Of("cherry1").At(0, 14, 138, 138)), Arrow(),
                Pictures.Of("cherry2").Sized(180, 180)),
            TutorialWindow.Words("TUTORIAL_INFO_MERGE2_2", -374, 70));
    }

    protected override void OnUpdate(float delta)
    {
        float before = _time;
        _time = (_time + delta) % Lap;
        float way = Easing.At(Ease.InOutSine, (_time - Begin) / (Arrive - Begin)), grown = Easing.At(Ease.OutBack, (_time - Merge) / 0.3f),
            gone = Easing.At(Ease.InQuad, (_time - End) / (Lap - End));
        bool isMerged = _time >= Merge;
        if (isMerged && before < Merge) _stars.Play(8);

        var place = new Vector2(-Apart + 2 * Apart * way, 46 * MathF.Sin(way * MathF.PI));
        float squeeze = _time is > Arrive and < Merge ? 0.82f : 1;
        _drawn.SetActive(!isMerged || _time >= End);
        _twin.SetActive(!isMerged || _time >= End);
        _better.SetActive(isMerged);
        _drawn.RectTransform!.AnchoredPosition = isMerged ? new(-Apart, 0) : place;
        _drawn.Transform.LocalScale = _twin.Transform.LocalScale = new Vector3(isMerged ? MathF.Max(0.01f, gone) : squeeze);
        _better.Transform.LocalScale = new Vector3(MathF.Max(0.01f, _time >= End ? 1 - gone : grown));
        var rest = new Vector2(Apart, -60 * Easing.At(Ease.OutQuad, (_time - Merge) / 0.3f));
        // It glides back while the cherries change.
        _hand.RectTransform!.AnchoredPosition = new Vector2(86, -92)
            + (isMerged ? Vector2.Lerp(rest, new(-Apart, 0), Easing.At(Ease.InOutSine, (_time - End) / (Lap - End))) : place);
    }

    static SceneObject Cell(float x) => SceneObject.Ui("cell").With(new Panel { Style = Dish }).At(x, 0, 270, 270);

    static SceneObject Arrow() =>
        SceneObject.Ui("arrow").With(new Image { Sprite = EngineHost.Current.Sprites.Find("arrow"), Color = Color.Of(0xB98CF5) }).Sized(54, 54);
}
