using System.Numerics;
using Content.Ui.Kit;
using Content.Ui.Rewards;
using Core.Animations.State;
using Core.UI.Buttons;
using Core.UI.Texts;
using Gameplay.Rewards.Popup;

namespace Content.Ui.Levels;

/// <summary>A stop on the way through the levels: its number on the road, its reward above. The road fills up to it first, then the stop itself.</summary>
public sealed class LevelStage : Component
{
    /// <summary>From one stage to the next, on every screen.</summary>
    public const float Width = 300;

    public const float Height = 560;

    const float Road = -196, RoadWidth = 34, Medal = 124, LineLength = Width - Medal + 8;

    public required ButtonEx Button { get; init; }
    public required RewardItemView Reward { get; init; }
    public required TextProxy Level { get; init; }

    /// <summary>Plays "closed" and "open"; on layer 1 "passed", "current" and "future".</summary>
    public required AnimatorProxy Animator { get; init; }

    public required Bar Line { get; init; }
    public required Ring Body { get; init; }

    /// <summary>The road that leads to the first stage of a row, from beyond the edge of any window. It lies over that stage's own line.</summary>
    public static SceneObject MakeRoadBefore()
    {
        const float length = 2100;
        var road = Bar.Make("road before", length, RoadWidth, Palette.Gold);
        road.Get<Bar>()!.Share = 1;
        return road.Apart().At(0, 0.5f, (Width + LineLength - length) / 2, Road, length, RoadWidth);
    }

    /// <summary>The crown to which the road leads from the last stage.</summary>
    /// <param name="showReached">Whether the player has come so far.</param>
    public static SceneObject MakeRoadEnd(out Action<bool> showReached)
    {
        SceneObject line = Bar.Make("line", LineLength, RoadWidth, Palette.Gold), shine = Shine();
        var (plate, star) = (new Panel(), Pictures.Of("star").At(0, 0, 84, 84));
        showReached = isReached =>
        {
            line.Get<Bar>()!.Share = isReached ? 1 : 0;
            shine.SetActive(isReached);
            plate.Style = MedalOf(isReached ? Palette.Merge : Palette.NotAvailable);
        };
        return SceneObject.Ui("road end").Holding(
            line.Put(-Width / 2, Road), SceneObject.Ui("stand").Holding(shine, Pictures.Of("crown").At(0, 0, 230, 230)).At(0, 86, 0, 0),
            SceneObject.Ui("medal").With(plate).Holding(star).At(0, Road, Medal, Medal)).Sized(Width, Height);
    }

    public static SceneObject Make()
    {
        SceneObject line = Bar.Make("line", LineLength, RoadWidth, Palette.Gold), body = Ring.Make("body", Medal - 10, 13);
        var level = Texts.Open("level", Texts.White(56, Palette.Merge.Edge));
        var (plate, dim, proxy, button) = (new Panel(), new CanvasGroup(), new AnimatorProxy(), new ButtonEx());
        var cell = RewardCell.Make("reward");
        SceneObject shine = Shine(), tick = Pictures.Of("tick").At(0, -6, 150, 150);
        var card = SceneObject.Ui("card").With(dim).Holding(cell.Put(0, 0)).At(0, 0, RewardCell.Width, RewardCell.Height);
        // A stage that is done becomes smaller, the next one larger.
        var stand = SceneObject.Ui("stand").Holding(shine, card, tick).At(0, 86, RewardCell.Width, RewardCell.Height);
        var medal = SceneObject.Ui("medal").With(plate).Holding(body.Put(0, 0), level.Filling(18, 18, 18, 18)).At(0, Road, Medal, Medal);

        var states = new Animator()
            .State(new AnimationClip("closed").Scale(card.Transform, 1, 1).Turn(card.Transform, Vector3.Zero, Vector3.Zero), isDefault: true)
            // It jumps, and its reward comes out of it. Once taken, it comes back small.
            .State(new AnimationClip("open", 0.4f).Do(0, Sound.Of("reward_get")).Do(0.8f, Sound.Of("level_up"))
                .Do(1, () => stand.Transform.ScaleTo(0, 0.3f))
                .Scale(card.Transform, 1, 0.86f, Ease.OutQuad, end: 0.3f).Scale(card.Transform, 0.86f, 1.2f, Ease.OutBack, 0.3f, 0.7f)
                .Scale(card.Transform, 1.2f, 0, Ease.InQuad, 0.7f)
                .Turn(card.Transform, Vector3.Zero, new(0, 0, -7), Ease.OutQuad, end: 0.3f)
                .Turn(card.Transform, new(0, 0, -7), Vector3.Zero, Ease.OutBack, 0.3f))
            .State(Look("passed", Palette.Gold, 0.78f, 0.7f, isPassed: true), layer: 1)
            .State(Look("current", Palette.Merge, 1.28f, 1, isCurrent: true), layer: 1)
            .State(Look("future", Palette.NotAvailable, 0.84f, 1), layer: 1, isDefault: true);
        return SceneObject.Ui("level stage")
            .With(new TouchArea(), button, states, proxy, new LevelStage
            {
                Button = button, Reward = cell.Get<RewardItemView>()!, Level = level.Text(), Animator = proxy,
                Line = line.Get<Bar>()!, Body = body.Get<Ring>()!,
            })
            .Holding(line.Put(-Width / 2, Road), stand, medal).Sized(Width, Height);

        AnimationClip Look(string name, Tone tone, float size, float alpha, bool isPassed = false, bool isCurrent = false) => new AnimationClip(name, 0.35f)
            .Do(0, () =>
            {
                // The window may have been closed while the reward opened: what is left of that would hide the card.
                if (isPassed) proxy.Play("closed");
                plate.Style = MedalOf(tone);
                dim.Alpha = alpha;
                tick.SetActive(isPassed && cell.ActiveSelf);
                shine.SetActive(isCurrent);
                body.SetActive(isCurrent);
                stand.Transform.ScaleTo(size, 0.35f).SetEase(Ease.OutBack);
            });
    }

    static SceneObject Shine() => SceneObject.Ui("shine").With(new Sunburst { Colour = 0xFFE9A0 }).At(0, 0, 560, 560);
    static PlateStyle MedalOf(Tone tone) => Plates.Lit(tone, Medal / 2) with { RimWidth = 7, Shadow = 0.3f };
}
