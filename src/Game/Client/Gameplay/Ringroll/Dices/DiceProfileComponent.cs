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
