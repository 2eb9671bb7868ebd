using System.Numerics;
using Content.Ui.Kit;
using Core.Animations.State;
using Gameplay.Rewards.Popup;

namespace Content.Ui.Rewards;

/// <summary>A card with the picture of a reward and its count.</summary>
public static class RewardCell
{
    public const float Width = 244, Height = 296;

    const uint Other = 0xE9DDFF;

    /// <summary>The colours behind the pictures, by what these show.</summary>
    static readonly Dictionary<string, uint> Tints = new()
    {
        ["gold"] = 0xFFE7A0, ["dice"] = 0xC4E8FF, ["key"] = 0xFFDCC0, ["exp"] = 0xCFEBFF, ["task"] = 0xD8F5C8, ["shield"] = 0xC8E6FF, ["speedup"] = 0xFFF0B0,
    };

    public static SceneObject Make(string name)
    {
        var plate = new Panel { Style = Plates.Cell(Other) };
        var picture = new Image();
        var count = Texts.Open("count", Texts.White(54));
        var card = SceneObject.Ui("card").With(plate).Holding(
            SceneObject.Ui("picture").With(picture).At(0, 36, 190, 190),
            count.At(0.5f, 0, 0, 46, Width - 24, 64)).Filling();

        var stars = new UiParticles { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 44, Spread = 150, Life = new(0.5f, 0.9f) };
        var animator = new AnimatorProxy();
        var view = new RewardItemView { Animator = animator, CountText = count.Text() };
        view.IdChanged.AddListener(id =>
        {
            picture.Sprite = EngineHost.Current.Sprites.Find(id);
            plate.Style = Plates.Cell(TintOf(id));
        });
        view.AppearRun.AddListener(() => stars.Play(6));
        return SceneObject.Ui(name).With(view, animator, States(card)).Holding(card, SceneObject.Ui("stars").With(stars).At(0, 0, 10, 10)).Sized(Width, Height);
    }

    /// <param name="sprite">The picture of a reward.</param>
    public static uint TintOf(string sprite) => Tints.GetValueOrDefault(sprite[(sprite.LastIndexOf('_') + 1)..], Other);

    static Animator States(SceneObject card) => new Animator()
        // Never larger than it is: a card that has not opened yet must not appear now.
        .State(new AnimationClip("Hidden", 0.15f).Value(
            size => card.Transform.LocalScale = Vector3.Min(card.Transform.LocalScale, new(size)), 1, 0, Ease.InQuad))
        .State(new AnimationClip("Open").Scale(card.Transform, 0, 1, Ease.OutBack, end: 0.35f).Do(0.01f, Sound.Of("reward_get")))
        .State(new AnimationClip("Done").Scale(card.Transform, 1, 1))
        .State(new AnimationClip("Preview").Scale(card.Transform, 0.8f, 0.8f));
}
