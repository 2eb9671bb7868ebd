using System.Numerics;

namespace Client.Gameplay.RoomBuild.Room.Studio;

public enum StudioProjectConfigKeyEnum
{
    StudioConfig = 0,
}

/// <summary>One picture holds the backdrops of all rooms; each shows another strip of it.</summary>
public sealed record StudioConfig
{
    public string[] Ids { get; init; } = [];
    public float[] OffsetsX { get; init; } = [];
    public float[] OffsetsY { get; init; } = [];

    /// <summary>Where the backdrop stands in the world.</summary>
    public Vector3 ViewCoords { get; init; }

    /// <summary>False, and the first strip, for a studio that is not listed.</summary>
    public bool TryGetOffset(string id, out Vector2 offset)
    {
        int index = Array.IndexOf(Ids, id);
        offset = new(OffsetsX.ElementAtOrDefault(index), OffsetsY.ElementAtOrDefault(index));
        return index >= 0;
    }
}

public static class StudioConsts
{
    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(StudioProjectConfigKeyEnum.StudioConfig)] = new StudioConfig
        {
            Ids = ["vintage", "DarkBlueToLightBlue", "sim", "indian", "DarkToLightBlue", "medieval", "japan", "newyork", "bar", "christmas", "beach", "record"],
            OffsetsX = [0, 0.02f, 0.06f, 0.09f, 0.12f, 0.15f, 0.18f, 0.21f, 0.24f, 0.27f, 0.30f, 0.33f],
            OffsetsY = new float[16],
        },
    };
}
