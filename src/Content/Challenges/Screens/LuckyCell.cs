using System.Numerics;
using Client.Gameplay.LuckyBox;
using Content.Ui.Kit;
using Content.Ui.Rewards;
using Core.Animations.State;

namespace Content.Challenges.Screens;

/// <summary>The place of one egg's gift: an egg's shadow at first, then the gift and its stars.</summary>
static class LuckyCell
{
    const float Width = 228, Height = 296;

    /// <summary>Numbers of stars. Gifts with more than one are celebrated.</summary>
    const int Uncommon = 2, Rare = 3, Most = 5;

    const string Empty = "Preview", Missed = "Missed";

    public static SceneObject Make()
    {
        var picture = new Image();
        var plate = new Panel();
        var count = Texts.Open("count", Texts.White(56));
        var stars = new SceneObject[Most];
        for (int i = 0; i < Most; i++) stars[i] = Pictures.Of("star").Sized(46, 46);
        var shadow = Pictures.Of("egg").At(0, 6, 150, 150);
        shadow.Get<Image>()!.Color = Color.Of(0xE3C49C, 0.55f);
        var well = SceneObject.Ui("well").With(new Panel { Style = Plates.Well with { Radius = 44 } }).Filling().Holding(shadow);
        var shine = SceneObject.Ui("shine").With(new Sunburst()).At(0, 34, 300, 300);
        var sparks = new UiParticles { Sprite = EngineHost.Current.Sprites.Find("star"), Size = 44, Spread = 125 };
        var card = SceneObject.Ui("card").With(plate).Filling().Holding(
            shine, SceneObject.Ui("sparks").With(sparks).At(0, 34, 10, 10),
            SceneObject.Ui("picture").With(picture).At(0, 34, 172, 172), count.At(0.5f, 0, 0, 52, Width - 30, 66),
            SceneObject.Ui("stars").With(new HorizontalLayout { Spacing = new(-4, 0), Align = new(0.5f, 0.5f) }).At(0.5f, 1, 0, 2, Width, 50).Holding(stars));

        var (animator, group) = (new AnimatorProxy(), new CanvasGroup());
        var view = new LuckyBoxRewardItemView { Animator = animator, CountText = count.Text(), StarViews = stars };
        view.IdChanged.AddListener(sprite =>
        {
            picture.Sprite = EngineHost.Current.Sprites.Find(sprite);
            plate.Style = Plates.Cell(RewardCell.TintOf(sprite));
        });
        view.CameFrom.AddListener(place =>
        {
            int rarity = stars.Count(static star => star.ActiveSelf);
            shine.SetActive(rarity >= Rare);
            Fly(card.Transform, place, arrived: () =>
            {
                if (rarity < Uncommon) return;
                sparks.Play(4 * (rarity - 1));
                Sound.Play("luckybox_lucky");
            });
        });
        return SceneObject.Ui("gift").Sized(Width, Height).Holding(well, card).With(view, animator, group, new Animator()
            .State(new AnimationClip(Empty).Fade(group, 1, 1).Scale(card.Transform, 0, 0).Scale(shadow.Transform, 1, 1), isDefault: true)
            .State(new AnimationClip(Missed, 0.3f).Scale(card.Transform, 0, 0).Scale(shadow.Transform, 1, 0, Ease.InQuad).Fade(group, 1, 0.45f))
            .State(new AnimationClip("Hidden", 0.15f).Scale(card.Transform, 1, 0, Ease.InQuad).Scale(shadow.Transform, 0, 0))
            .State(new AnimationClip("Done").Scale(card.Transform, 0, 1, Ease.OutBack, end: 0.4f)));
    }

    /// <summary>Marks the cells that are still empty as missed, because no more gifts will come.</summary>
    /// <returns>False if all cells are empty.</returns>
    public static bool ClearEmpty(SceneObject cells)
    {
        var all = new List<Animator>();
        cells.GetAllInChildren(all);
        foreach (var cell in all)
            if (cell.CurrentState() == Empty) cell.Play(Missed);
        return all.Exists(static cell => cell.CurrentState() != Missed);
    }

    /// <summary>Flies the gift in an arc from the egg into its cell, which may still be moving itself.</summary>
    static void Fly(Transform card, Vector3 place, Action arrived)
    {
        const float seconds = 0.55f, bow = 0.08f;
        var home = card.LocalPosition;
        Tweens.Value(0, 1, seconds, share =>
        {
            var rise = Vector3.UnitY * (MathF.Sin(MathF.PI * share) * bow * Screen.Height);
            card.Position = Vector3.Lerp(place, card.Parent!.ToWorldPoint(home), share) + rise;
        }, card).SetEase(Ease.InOutQuad).OnComplete(() =>
        {
            card.LocalPosition = home;
            arrived();
        });
    }
}
