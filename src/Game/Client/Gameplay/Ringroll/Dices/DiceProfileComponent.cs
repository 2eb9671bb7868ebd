using System.Numerics;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>What the player's dice look like.</summary>
public sealed class DiceProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Dice)
{
    [JsonMember("variant")] DiceViewTypeEnum _variant;
    [JsonMember("myVariants")] DiceViewTypeEnum[] _myVariants = [];

    public event Action<DiceViewTypeEnum>? ViewTypeChanged;

    [JsonSkip]
    public DiceViewTypeEnum ViewType
    {
        get => _variant;
        set
        {
            _variant = value;
            ViewTypeChanged?.Invoke(value);
            IncrementRevision();
        }
    }

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = ((DiceProfileComponent)args.ComponentA, (DiceProfileComponent)args.ComponentB);
        return new DiceProfileComponent
        {
            _variant = a.Revision > b.Revision ? a._variant : b._variant,
            _myVariants = [.. a._myVariants.Union(b._myVariants)],
        };
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is DiceProfileComponent other) (_variant, _myVariants) = (other._variant, other._myVariants);
    }

    public override string ToString() => $"[{nameof(DiceProfileComponent)}: variant: {_variant} {base.ToString()}]";
}

/// <summary>The name is that of the die's template.</summary>
[JsonByName]
public enum DiceViewTypeEnum { standard = 0, gold = 1 }

public sealed record DiceViewConfig
{
    public int DiceCount { get; init; } = 2;

    /// <summary>How far apart two dice come to rest: a random distance between these.</summary>
    public float OffsetMin { get; init; } = 1;
    public float OffsetMax { get; init; } = 1;

    public float DiceSize { get; init; } = 1;

    /// <summary>The share of the way from the token to the middle of the board at which they land.</summary>
    public float LerpToCenter { get; init; }

    public Vector3 ContainerCoords { get; init; }
}
