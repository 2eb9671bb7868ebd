using System.Numerics;
using Client.Gameplay.Ringroll.Challenges;
using Core.Utilities;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Client.Gameplay.Tower;

/// <summary>The keys of the mode's settings, beside those of its camera.</summary>
public enum TowerProjectConfigKeyEnum
{
    Economy_TowerConfig = 0,
    TowerUIConfig = 5,
    TowerConfig = 6,
    TowerGameplay = 7,
}

/// <summary>How the tower is played. A value that a remote record lacks is taken from here, not from the game's own table.</summary>
public sealed record TowerGameplayConfig
{
    /// <summary>Units a second.</summary>
    public float MoveSpeed { get; init; }

    /// <summary>Of the lowest slice, along x and z.</summary>
    public Vector2 SliceSize { get; init; }

    /// <summary>How far from the middle the moving slice turns back.</summary>
    public Vector3 MoverBounds { get; init; }

    public float SliceHeight { get; init; }

    /// <summary>Where the lowest slice lies: x, and z in y.</summary>
    public Vector3 RootCoords { get; init; }

    /// <summary>One for each layer, over and over.</summary>
    public Vector3[] MoveDirections { get; init; } = [];

    public Vector3 GroundSize { get; init; }

    /// <summary>How much faster a piece falls away the farther out it was cut off.</summary>
    public float ReminderSlicePush { get; init; } = 0.1f;

    /// <summary>Seconds at the start in which taps don't count.</summary>
    public float PlayingDelay { get; init; } = 3;

    public int MaxLayer { get; init; }

    /// <summary>What each layer adds to the speed.</summary>
    public float DeltaStep { get; init; } = 0.1f;

    /// <summary>A slice counts as perfect when less than this share of it hangs over.</summary>
    public float PerfectReminderAreaPercent { get; init; } = 0.1f;

    public int AutoskipOnEntersThreshold { get; init; } = 1;

    /// <summary>Layers for each extension that the player has won.</summary>
    public int MaxLayerStep { get; init; }

    public string? SlicePrefabName { get; init; }

    internal Rect StartRect => RectUtils.CreateRect(RootCoords.ToVector2XY(), SliceSize);
}

/// <param name="AutoskipDelay">Seconds after which the run ends by itself, unless the player has begun to play.</param>
public sealed record TowerConfig(float AutoskipDelay)
{
    public TowerConfig() : this(0) { }
}

public sealed record TowerUIConfig;

public static class TowerConsts
{
    public const string Mode = "Tower";
    public const int RewardCollection = 1;

    /// <summary>A new table each time.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>(ChallengeCamera.GetDefaults(Mode, 17, 14.8f))
    {
        [nameof(TowerProjectConfigKeyEnum.Economy_TowerConfig)] = RewardTable.Of((RewardCollection, [new BalanceRewardData(GameCurrencyConsts.GOLD, 30)]))
            .Times(GameCurrencyConsts.GOLD, 1, 1.2f, 1.7f, 2, 2.5f, 2.9f, 3.4f, 4, 4.5f, 5.5f, 5.7f, 6, 6.5f, 7, 7.5f, 8, 8.5f, 9, 9.5f, 10),
        [nameof(TowerProjectConfigKeyEnum.TowerUIConfig)] = new TowerUIConfig(),
        [nameof(TowerProjectConfigKeyEnum.TowerConfig)] = new TowerConfig(10),
        [nameof(TowerProjectConfigKeyEnum.TowerGameplay)] = new TowerGameplayConfig
        {
            MoveSpeed = 5, SliceSize = new(2), MoverBounds = new(6, 0, 6), SliceHeight = 0.4f,
            MoveDirections = [Vector3.UnitZ, -Vector3.UnitX, -Vector3.UnitZ, Vector3.UnitX], GroundSize = new(16, 0.1f, 16), ReminderSlicePush = 0.5f,
            PlayingDelay = 0.8f, MaxLayer = 10, DeltaStep = 0.01f, PerfectReminderAreaPercent = 0.06f, MaxLayerStep = 4, SlicePrefabName = "bread_slice_view",
        },
    };
}
