using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Missions;
using Client.Gameplay.Merge2.Orders;
using Core;
using Services.JsonSerialization;
using Services.Profile;

namespace Client.Gameplay.Merge2.Profiles;

/// <summary>What the merge board saves. Its stock is in the inventory, and its counters are in the registry.</summary>
public sealed class Merge2ProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Merge2)
{
    [JsonMember("contentDiscovery")] Dictionary<string, M2ContentDiscoverStateEnum> _contentDiscovery = [];

    [JsonMember("mission")]
    public Merge2MissionData MissionData { get; private set; } = new();

    public OrdersData Orders { get; set; } = new();

    /// <summary>Null until the field is first built.</summary>
    public M2Cells? Cells { get; set; }

    public int CurrentLevelIndex { get; set; } = 1;

    // ---- discoveries -----------------------------------------------------------------------

    public bool HasAnyContentItemDiscoverRewardToClaim => _contentDiscovery.ContainsValue(M2ContentDiscoverStateEnum.ReadyToGetRewards);

    public M2ContentDiscoverStateEnum GetItemDiscoverState(M2ContentEnum item) => _contentDiscovery.GetValueOrDefault(item.ToString());
    public void SetItemDiscoverState(M2ContentEnum item, M2ContentDiscoverStateEnum state) => _contentDiscovery[item.ToString()] = state;

    /// <summary>Whether any item of the same chain has a discovery reward to claim.</summary>
    public bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item) =>
        M2Utils.GetContentGroupTypes(item)?.Any(one => GetItemDiscoverState(one) == M2ContentDiscoverStateEnum.ReadyToGetRewards) == true;

    /// <summary><see cref="M2ContentEnum.None"/> when no reward waits.</summary>
    public M2ContentEnum GetRandomContentIdReadyToGetReward() => _contentDiscovery
        .Where(static entry => entry.Value == M2ContentDiscoverStateEnum.ReadyToGetRewards)
        .Select(static entry => M2Utils.ToMerge2ContentType(entry.Key))
        .Where(static item => item != M2ContentEnum.None)
        .Randomize().FirstOrDefault();

    // ---- copies ----------------------------------------------------------------------------

    /// <summary>Field and level always come from the same copy: that of this device, if there is one.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var a = args.GetComponentA<Merge2ProfileComponent>() ?? new();
        var b = args.GetComponentB<Merge2ProfileComponent>() ?? new();
        var newer = a.Revision > b.Revision ? a : b;
        var field = IsOfThisDevice(args.SourceA) ? a : IsOfThisDevice(args.SourceB) ? b : newer;
        return new Merge2ProfileComponent
        {
            MissionData = newer.MissionData, Orders = newer.Orders, Cells = field.Cells, CurrentLevelIndex = field.CurrentLevelIndex,
            _contentDiscovery = a._contentDiscovery.Keys.Union(b._contentDiscovery.Keys).ToDictionary(static item => item, item =>
                (M2ContentDiscoverStateEnum)Math.Max((int)a._contentDiscovery.GetValueOrDefault(item), (int)b._contentDiscovery.GetValueOrDefault(item))),
        };
    }

    /// <summary>Field, orders and mission are updated in place, so that their listeners stay subscribed.</summary>
    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is not Merge2ProfileComponent other) return;
        // Replaces both or neither: a field that does not belong to the level number could never be finished.
        if (other.Cells is not null || Cells is null)
        {
            if (Cells is { } own) own.ReplaceValues(other.Cells);
            else if (other.Cells is not null) Cells = new(other.Cells);
            CurrentLevelIndex = other.CurrentLevelIndex;
        }
        _contentDiscovery = new(other._contentDiscovery);
        MissionData.Replace(other.MissionData);
        // Last: its listeners look at the field.
        Orders.Replace(other.Orders);
    }

    public override string ToString() =>
        $"[{nameof(Merge2ProfileComponent)}: orders: {Orders}, currentLevelIndex: {CurrentLevelIndex}, cells: {Cells} {base.ToString()}]";
}
