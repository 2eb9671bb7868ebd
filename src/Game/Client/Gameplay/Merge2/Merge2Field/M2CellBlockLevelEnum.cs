using Services.JsonSerialization;

namespace Client.Gameplay.Merge2.Merge2Field;

/// <summary>How deep behind the open cells a blocked one lies. Never saved: it follows from the groups.</summary>
[JsonByName]
public enum M2CellBlockLevelEnum
{
    Free = 0,
    Unreachable = 1,

    /// <summary>Beside an open cell, and the only one that can be broken.</summary>
    WoodBox1 = 2,

    WoodBox2 = 3,
    WoodBox3 = 4,
}
