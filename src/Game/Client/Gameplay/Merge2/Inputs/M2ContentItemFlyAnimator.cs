using System.Numerics;
using Client.Gameplay.Merge2.Merge2Field;

namespace Client.Gameplay.Merge2.Holding;

public interface IM2ContentItemFlyAnimator
{
    /// <summary>The callback runs once: near the end of the flight, or when it cannot start.</summary>
    void ShowObjectAnimation(string contentId, Vector3 fromCoords, Vector3 toCoords, float duration, Action callback);
}

public sealed class M2ContentItemFlyAnimator(IM2ContentItemProvider contentItemProvider) : IM2ContentItemFlyAnimator
{
    /// <summary>Seconds of a usual flight.</summary>
    public const float FlightLength = 0.2f;

    const float LandingShare = 0.95f, TopScale = 1.6f;

    /// <summary>Where a cell's item is seen, above the cell's middle.</summary>
    static readonly Vector3 ItemHeight = Vector3.UnitY * 0.2f;

    public static Vector3 GetItemCoords(M2CellModel cell) => cell.CellCenterWorldCoords + ItemHeight;

    public void ShowObjectAnimation(string contentId, Vector3 fromCoords, Vector3 toCoords, float duration, Action callback) =>
        FlyAsync(contentId, fromCoords, toCoords, duration, callback).Forget();

    async Task FlyAsync(string contentId, Vector3 from, Vector3 to, float duration, Action callback)
    {
        SceneObject? item;
        try
        {
            item = await contentItemProvider.GetFlyItemInstanceAsync(contentId) ?? throw new InvalidOperationException("There is no such item.");
        }
        catch (Exception error)
        {
            EngineConsole.Error($"Error in ShowAnimationAsync for contentId {contentId}: {error.Message}");
            callback();
            return;
        }

        item.Transform.Position = from;
        bool isLanded = false;
        new Sequence()
            .Insert(0, item.Transform.MoveTo(to, duration).SetEase(Ease.Linear))
            .Insert(0, item.Transform.ScaleTo(TopScale, duration / 2).SetEase(Ease.InOutSine).SetLoops(2, yoyo: true))
            .InsertCallback(duration * LandingShare, Land)
            .OnKill(() =>
            {
                try { Land(); }
                // Not in Land: the flight still moves the copy until it has ended.
                finally { if (item.Exists()) contentItemProvider.PoolInstance(item); }
            });

        void Land()
        {
            if (isLanded) return;
            isLanded = true;
            callback();
        }
    }
}
