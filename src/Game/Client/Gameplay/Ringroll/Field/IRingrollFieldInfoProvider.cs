using System.Numerics;

namespace Client.Gameplay.Ringroll.Field;

/// <summary>The measures of the board, for those who build inside it.</summary>
public interface IRingrollFieldInfoProvider
{
    /// <summary>The square inside the ring.</summary>
    Vector3 FieldSize { get; }

    FieldPreset CurrentRingrollFieldPreset { get; }

    /// <summary>One cell of the merge board, whose grid fills that square.</summary>
    Vector3 Merge2CellSize { get; }
}
