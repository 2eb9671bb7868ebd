using System.Numerics;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>The board's constants, and the values that hold where no remote configuration says otherwise.</summary>
public static class RingrollConsts
{
    /// <summary>Where a lap begins and ends: the Go slot.</summary>
    public const int ActorStartSlotIndex = 30;

    /// <summary>Session key of the number of full laps.</summary>
    public const string RingrollFullCyclesPassedCount = "RingrollFullCyclesPassedCount";

    /// <summary>What the camera looks at between the rolls. The ring only just fits into the picture, so it must be centred.</summary>
    public static readonly Vector3 IdleCameraCoords = Vector3.Zero;

    /// <summary>The field cover below the board's root.</summary>
    public static readonly Vector3 OFFSET_COVER = -Vector3.UnitY * 0.44f;

    /// <summary>A new table with new records at every call, by key name.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS
    {
        get
        {
            var table = new Dictionary<string, object?>();
            RollDefaults.AddTo(table);
            SlotRewardDefaults.AddTo(table);
            BoardDefaults.AddTo(table);
            PresentationDefaults.AddTo(table);
            CameraDefaults.AddTo(table);
            return table;
        }
    }

    internal static void Add(this Dictionary<string, object?> table, RingrollProjectConfigKeyEnum key, object value) => table.Add(key.ToString(), value);
}
