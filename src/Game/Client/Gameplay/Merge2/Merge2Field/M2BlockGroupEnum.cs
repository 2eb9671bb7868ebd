using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>Saved for each cell.</summary>
[JsonByName]
public enum M2BlockGroupEnum
{
    Unblocked = 0,
    Blocked = 1,

    /// <summary>Never opens and never holds an item.</summary>
    Unreachable = 2,
}
