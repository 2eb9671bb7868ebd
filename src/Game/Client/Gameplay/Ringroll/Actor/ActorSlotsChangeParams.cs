namespace Client.Gameplay.Ringroll.Actor;

/// <summary>One walk of the token.</summary>
/// <param name="DeltaIndex">The dice total.</param>
/// <param name="Duration">Seconds for one step.</param>
/// <param name="SlotIndexes">The start slot, then every slot stepped on; the destination is last.</param>
/// <param name="OnFinished">Runs when the token has arrived.</param>
public sealed record ActorSlotsChangeParams(int DeltaIndex, float Duration, int[] SlotIndexes, Action? OnFinished = null)
{
    public int StartSlotIndex => SlotIndexes[0];
    public int NextSlotIndex => SlotIndexes[^1];

    public void Finish() => OnFinished?.Invoke();
}
