using Client.Gameplay.Ringroll.Field.Slots;
using Engine;

namespace Game.Tests.Client.Ringroll;

/// <summary>Decides where rolls lead to, by the configuration file with which the game's makers can do the same.</summary>
static class RollWeights
{
    /// <param name="weights">Of the kinds of slot; the others are never reached.</param>
    public static void Save(IDataFolder disk, params ReadOnlySpan<(SlotTypeEnum Slot, int Weight)> weights)
    {
        string[] entries = new string[weights.Length];
        for (int i = 0; i < entries.Length; i++) entries[i] = $"\"{weights[i].Slot}\":{weights[i].Weight}";
        string table = $"{{\"bySlotProbabilities\":{{{string.Join(',', entries)}}}}}";
        foreach (string player in (string[])["Default", "Welcome", "PayingPlayer"]) disk.WriteConfig($"Economy_RollProbabilities_{player}", table);
    }
}
