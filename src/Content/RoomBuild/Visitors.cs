using Content.Ui.Kit;
using Core.UI.Fly;
using Gameplay.Rewards.Kinds;

namespace Content.RoomBuild;

/// <summary>Counters of other screens. They appear in a room to receive a reward that belongs there, and disappear again.</summary>
static class Visitors
{
    /// <summary>A counter of the board.</summary>
    public static SceneObject Counter(string currency, FlyAttractorTypeEnum type)
    {
        var counter = Counters.Balance(currency, type, 210);
        return counter.Visits(counter.Get<FlyAttractorComponent>()!);
    }

    /// <summary>The mark of the merge board, which receives the sweets.</summary>
    public static SceneObject MergeBoard()
    {
        const float size = 124;
        var picture = Pictures.Of("merge").At(0, 6, size, size);
        var target = new FlyAttractorComponent { Type = FlyAttractorTypeEnum.inventory, Id = InventoryRewardData.MERGE_BOARD_TARGET };
        target.CoinArrived.AddListener(_ => picture.Hop());
        target.FirstFlyObjectArrived.AddListener(Sound.Of("reward_arrive"));
        return SceneObject.Ui("merge board").With(new Panel { Style = Plates.Tag(Palette.Merge, size / 2) }, target).Holding(picture).Sized(size, size)
            .Visits(target);
    }

    /// <param name="target">Where the rewards fly.</param>
    static SceneObject Visits(this SceneObject visitor, FlyAttractorComponent target)
    {
        const float stay = 1.4f;
        var place = visitor.Transform;
        Tween? motion = null;
        place.LocalScale = default;
        target.BeforeFly.AddListener(_ => Move(1, 0.3f, Ease.OutBack));
        target.FlyEnd.AddListener(() => Move(0, 0.2f, Ease.InQuad, stay));
        return visitor;

        void Move(float size, float seconds, Ease ease, float delay = 0)
        {
            motion?.Kill();
            motion = Tweens.After(delay, () => motion = place.ScaleTo(size, seconds).SetEase(ease));
        }
    }
}
