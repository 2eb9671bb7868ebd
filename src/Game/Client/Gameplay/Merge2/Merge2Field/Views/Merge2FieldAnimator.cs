using System.Collections;
using Core.Coroutines;

namespace Client.Gameplay.Merge2.Merge2Field.Views;

/// <summary>Shows or hides a grid ring by ring, from its middle outwards.</summary>
/// <param name="countX">Asked anew for each ring, as is <paramref name="countZ"/>: the grid may change while it opens.</param>
/// <param name="setCellVisible">Gets the x and z of a cell, and whether to show it.</param>
/// <param name="betweenRings">Seconds.</param>
public sealed class Merge2FieldAnimator(
    Func<int> countX, Func<int> countZ, Action<int, int, bool> setCellVisible, ICoroutineService coroutineService, float betweenRings)
{
    Routine? _walk;

    /// <summary>Replaces an animation that is still running. Cells that it has not reached stay as they are until the new one reaches them.</summary>
    public void SetVisible(bool visible)
    {
        Stop();
        _walk = coroutineService.StartCoroutine(Walk(visible));
    }

    public void Stop() => coroutineService.StopCoroutine(_walk);

    IEnumerator Walk(bool visible)
    {
        int middleX = countX() / 2, middleZ = countZ() / 2;
        for (int ring = 0; ; ring++)
        {
            int x = countX(), z = countZ();
            if (ring > Math.Max(Math.Max(middleX, x - 1 - middleX), Math.Max(middleZ, z - 1 - middleZ))) yield break;
            for (int column = Math.Max(0, middleX - ring); column <= Math.Min(x - 1, middleX + ring); column++)
                for (int row = Math.Max(0, middleZ - ring); row <= Math.Min(z - 1, middleZ + ring); row++)
                    if (Math.Max(Math.Abs(column - middleX), Math.Abs(row - middleZ)) == ring) setCellVisible(column, row, visible);
            yield return Wait.Seconds(betweenRings);
        }
    }
}
