using System.Numerics;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>Where the token stands and what it looks like. Its place in the world is worked out anew at every start.</summary>
public sealed class RingrollActorProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.RingrollActor)
{
    [JsonMember("myVariants")] List<ActorVariantEnum> _myVariants = [];
    [JsonMember("variant")] ActorVariantEnum _variant;
    [JsonMember("slotIndex")] int _slotIndex;

    public RingrollActorProfileComponent(ActorVariantEnum variant) : this() => SetViewType(variant);

    public event Action<int>? SlotIndexChanged;
    public event Action<ActorVariantEnum>? ActorTypeChanged;
    public event Action<Vector3>? CoordsChanged;
    public event Action<Quaternion>? RotationChanged;
    public event Action<AnimInfo>? AnimationStarted;

    public IReadOnlyList<ActorVariantEnum> MyVariants => _myVariants;
    public ActorVariantEnum Variant => _variant;

    /// <summary>Set to the destination as soon as a roll is decided, before the token walks there.</summary>
    [JsonSkip]
    public int SlotIndex
    {
        get => _slotIndex;
        set
        {
            _slotIndex = value;
            IncrementRevision();
            SlotIndexChanged?.Invoke(value);
        }
    }

    /// <summary>Relative to the board.</summary>
    [JsonSkip]
    public Vector3 Coords
    {
        get;
        set
        {
            field = value;
            CoordsChanged?.Invoke(value);
        }
    }

    [JsonSkip]
    public Quaternion Rotation
    {
        get;
        set
        {
            field = value;
            RotationChanged?.Invoke(value);
        }
    } = Quaternion.Identity;

    [JsonSkip]
    public AnimInfo AnimInfo
    {
        set => AnimationStarted?.Invoke(value);
    }

    public void SetViewType(ActorVariantEnum variant)
    {
        _variant = variant;
        ActorTypeChanged?.Invoke(variant);
        IncrementRevision();
    }

    /// <summary>Does nothing when no look has this name.</summary>
    public void SetViewType(string variantName)
    {
        if (Enum.TryParse(variantName, out ActorVariantEnum variant)) SetViewType(variant);
    }

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = (args.GetComponentA<RingrollActorProfileComponent>(), args.GetComponentB<RingrollActorProfileComponent>());
        var newer = (a?.Revision ?? 0) < (b?.Revision ?? 0) ? b : a;
        return new RingrollActorProfileComponent
        {
            _variant = newer?._variant ?? ActorVariantEnum.actor_gold,
            _slotIndex = newer?._slotIndex ?? 0,
            _myVariants = [.. (a?._myVariants ?? []).Union(b?._myVariants ?? [])],
        };
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is RingrollActorProfileComponent other)
            (_variant, _slotIndex, _myVariants) = (other._variant, other._slotIndex, [.. other._myVariants]);
    }

    public override string ToString() => $"{nameof(RingrollActorProfileComponent)}: [variant: {_variant} | slotIndex: {_slotIndex} {base.ToString()}]";
}

/// <summary>Looks of the token. The name is that of the template.</summary>
[JsonByName]
public enum ActorVariantEnum { none = 0, actor_gold = 2, helmet = 4 }
