using System.Numerics;
using Content.Ui.Kit;

namespace Content.Story.Tutorials;

/// <summary>
/// How to build a tower: a slice swings to and fro, a finger taps when it is right above the others, and it drops. Every second time the finger is late,
/// and what sticks out falls off.
/// </summary>
public sealed class TowerLesson : Component
{
    const int Floors = 5;
    const float Lap = 3.6f, Tap = 1.8f, Landed = 2, End = 3.3f, Size = 400, Step = 49, Foot = -170, High = 80, Top = Foot + Floors * Step;

    static readonly PlateStyle Board = new() { Radius = 56, Top = Color.Of(0x8FE3D0), Bottom = Color.Of(0x5FB5A2), RimWidth = 8, Shadow = 0.2f };

    /// <summary>The way along which slices swing, as it is seen.</summary>
    static readonly Vector2 Way = new(1, 0.446f);

    readonly SceneObject _slice = Slice(0, 0), _cut = Slice(-24, Top - 10, "cut slice", 350), _off = Slice(0, 0, "cut off", 268);
    readonly SceneObject _hand = Pictures.Of("hand").At(286, -150, 180, 180);
    readonly UiParticles _stars = new() { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 60, Spread = 260, Life = new(0.5f, 0.8f) };
    float _time;
    bool _isLate;

    public static SceneObject Build()
    {
        var lesson = new TowerLesson();
        var picture = SceneObject.Ui("picture").With(new Panel { Style = Board }).At(0, 100, 790, 660);
        for (int i = 0; i < Floors; i++) picture.Holding(Slice(0, Foot + i * Step));
        StoryPictures.Take();
        return SceneObject.Ui("tower lesson").Filling().With(lesson).Holding(
            picture.Holding(
                lesson._slice, lesson._cut, lesson._off, SceneObject.Ui("stars").With(lesson._stars).At(0, Top, 10, 10), lesson._hand),
            TutorialWindow.Title("TUTORIAL_INFO_TOWER_TITLE"), TutorialWindow.Words("TUTORIAL_INFO_TOWER_1", -282, 70),
            TutorialWindow.Words("TUTORIAL_INFO_TOWER_2", -374, 110));
    }

    protected override void OnUpdate(float delta)
    {
        float before = _time;
        _time = (_time + delta) % Lap;
        if (_time < before) _isLate = !_isLate;
        if (before < Landed && _time >= Landed && !_isLate) _stars.Play(10);
        float swing = 130 * MathF.Sin(MathF.Max(0, Tap - _time) / Tap * MathF.Tau - (_isLate ? 0.37f : 0));
        float fall = Easing.At(Ease.InQuad, (_time - Tap) / (Landed - Tap)), lost = Easing.At(Ease.InQuad, (_time - Landed) / 0.7f);
        float squash = _time is > Landed and < Landed + 0.2f ? 0.12f * MathF.Sin((_time - Landed) / 0.2f * MathF.PI) : 0;
        bool isCut = _isLate && _time >= Landed;
        _slice.SetActive(!isCut);
        _cut.SetActive(isCut);
        _off.SetActive(isCut && lost < 1);
        _slice.RectTransform!.AnchoredPosition = swing * Way + new Vector2(0, float.Lerp(Top + High, Top, fall));
        _slice.Transform.LocalScale = _cut.Transform.LocalScale = new Vector3(1 + squash, 1 - squash,
            1) * (_time > End ? 1 - 0.99f * (_time - End) / (Lap - End) : MathF.Min(1, 0.01f + _time * 5));
        _off.RectTransform!.AnchoredPosition = new(-109 - 30 * lost, Top - 49 - 300 * lost);
        _off.Transform.LocalEuler = new(0, 0, 50 * lost);
        _off.Transform.LocalScale = new(1 - 0.9f * lost * lost);
        _hand.Transform.LocalScale = new Vector3(_time is > Tap - 0.1f and < Tap + 0.15f ? 0.85f : 1);
    }

    static SceneObject Slice(float x, float y, string picture = "slice", float size = Size) =>
        SceneObject.Ui(picture).With(new Image { Sprite = StoryPictures.Of(picture, size) }).At(x, y, size, size);
}
