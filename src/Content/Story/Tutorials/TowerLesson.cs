using System.Numerics;
using Content.Ui.Kit;

namespace Content.Story.Tutorials;

/// <summary>How to build a tower: a slice swings to and fro, a finger taps when it is right above the others, and it drops.</summary>
public sealed class TowerLesson : Component
{
    const int Floors = 5;
    const float Lap = 3.6f, Tap = 1.8f, Landed = 2, End = 3.3f, Size = 400, Step = 49, Foot = -170, High = 110;

    static readonly PlateStyle Board = new() { Radius = 56, Top = Color.Of(0x8FE3D0), Bottom = Color.Of(0x5FB5A2), RimWidth = 8, Shadow = 0.2f };

    readonly SceneObject _slice = Slice(0, 0), _hand = Pictures.Of("hand").At(286, -150, 180, 180);
    readonly UiParticles _stars = new() { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 60, Spread = 260, Life = new(0.5f, 0.8f) };
    float _time;

    public static SceneObject Build()
    {
        var lesson = new TowerLesson();
        var picture = SceneObject.Ui("picture").With(new Panel { Style = Board }).At(0, 100, 790, 660);
        for (int i = 0; i < Floors; i++) picture.Holding(Slice(0, Foot + i * Step));
        StoryPictures.Take();
        return SceneObject.Ui("tower lesson").Filling().With(lesson).Holding(
            picture.Holding(lesson._slice, SceneObject.Ui("stars").With(lesson._stars).At(0, Foot + Floors * Step, 10, 10), lesson._hand),
            TutorialWindow.Title("TUTORIAL_INFO_TOWER_TITLE"), TutorialWindow.Words("TUTORIAL_INFO_TOWER_1", -282, 70),
            TutorialWindow.Words("TUTORIAL_INFO_TOWER_2", -374, 110));
    }

    protected override void OnUpdate(float delta)
    {
        float before = _time;
        _time = (_time + delta) % Lap;
        if (before < Landed && _time >= Landed) _stars.Play(10);
        float swing = 180 * MathF.Sin((Tap - _time) / Tap * MathF.Tau), fall = Easing.At(Ease.InQuad, (_time - Tap) / (Landed - Tap));
        float squash = _time is > Landed and < Landed + 0.2f ? 0.12f * MathF.Sin((_time - Landed) / 0.2f * MathF.PI) : 0;
        _slice.RectTransform!.AnchoredPosition = new(_time < Tap ? swing : 0, float.Lerp(Foot + Floors * Step + High, Foot + Floors * Step, fall));
        _slice.Transform.LocalScale = new Vector3(1 + squash, 1 - squash,
            1) * (_time > End ? 1 - 0.99f * (_time - End) / (Lap - End) : MathF.Min(1, 0.01f + _time * 5));
        _hand.Transform.LocalScale = new Vector3(_time is > Tap - 0.1f and < Tap + 0.15f ? 0.85f : 1);
    }

    static SceneObject Slice(float x, float y) => SceneObject.Ui("slice").With(new Image { Sprite = StoryPictures.Of("slice", Size) }).At(x, y, Size, Size);
}
