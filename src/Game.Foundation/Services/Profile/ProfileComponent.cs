using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>
/// The data that one feature saves. The object stays the same for the whole run: loaded data replaces its content, and raises
/// <see cref="DataComponentChanged"/>. Each save raises the revision, and the copy with the higher one counts as the newer.
/// </summary>
public abstract class ProfileComponent(ProfileComponentTypeEnum type)
{
    /// <summary>Raised when a loaded profile was taken over, even if this component stayed as it was; never by its own changes.</summary>
    public event EventHandler? DataComponentChanged;

    [JsonMember]
    public string Type => type.ToString();

    [JsonMember("rev")]
    public long Revision { get; internal set; }

    [JsonMember("v")]
    public int FormatVersion { get; private set; } = 1;

    /// <summary>The JSON as it was read, if some of it was damaged; otherwise null.</summary>
    internal JsonRecord? Damaged { get; set; }

    /// <summary>Merges two copies into a new component. Neither copy is changed, and what was spent in the newer one stays spent.</summary>
    protected abstract ProfileComponent MergeData(ProfileComponentMergeParams args);

    /// <summary>Takes over the content of another copy; one of another class changes nothing.</summary>
    protected abstract void ReplaceData(ProfileComponent otherComponent);

    public virtual object AsRemote(IJsonParserService jsonParserService) => jsonParserService.Serialize(this);

    public ProfileComponent Merge(ProfileComponentMergeParams args)
    {
        var result = MergeData(args);
        (result.Revision, result.FormatVersion) = (args.MaxRevision, args.MaxFormatVersion);
        return result;
    }

    public void Replace(ProfileComponent newComponent)
    {
        if (newComponent != this)
        {
            // Keeps the higher revision: under a lower one, the next merge would take this content for the older copy.
            var (revision, version) = (Math.Max(Revision, newComponent.Revision), Math.Max(FormatVersion, newComponent.FormatVersion));
            ReplaceData(newComponent);
            (Revision, FormatVersion) = (revision, version);
        }
        OnDataComponentChanged();
    }

    /// <summary>This component; what could not be read in it is taken from the other copy.</summary>
    internal ProfileComponent MendedBy(ProfileComponent copy, IJsonParserService json)
    {
        if (Damaged is null || copy is UnreadProfileComponent) return this;
        // If the other copy is damaged too, its original text is used: a value that is missing there must not be taken for 0.
        string before = copy.Damaged?.ToString() ?? json.Serialize(copy);
        return json.TryDeserialize<ProfileComponent>(json.Serialize(new DamagedRecord(Damaged.ToString(), before)), out var mended) ? mended : this;
    }

    public void IncrementRevision() => Revision = Revision >= long.MaxValue - 1 ? 0 : Revision + 1;

    protected static bool IsOfThisDevice(DataSourceEnum source) => source is DataSourceEnum.Local or DataSourceEnum.Merged;

    protected void OnDataComponentChanged() => DataComponentChanged?.Invoke(this, EventArgs.Empty);

    public override string ToString() => $"[Type: {Type} | Revision: {Revision}]";
}

/// <summary>The sections of a profile; their names are the keys in the save.</summary>
[JsonByName]
public enum ProfileComponentTypeEnum
{
    Wallet = 1,
    GameTasks = 2,
    RingrollActor = 3,
    Inventory = 4,
    Registry = 5,
    Rooms = 6,
    Ads = 7,
    Merge2 = 9,
    Common = 10,
    Ringroll = 11,
    IAP = 12,
    Scenario = 13,
    Offers = 14,
    Dice = 15,
    PiggyBank = 16,
}

/// <summary>Two copies of one component, and where each came from.</summary>
public readonly record struct ProfileComponentMergeParams(
    ProfileComponent ComponentA, ProfileComponent ComponentB, DataSourceEnum SourceA, DataSourceEnum SourceB)
{
    public long MaxRevision => Math.Max(ComponentA.Revision, ComponentB.Revision);
    public int MaxFormatVersion => Math.Max(ComponentA.FormatVersion, ComponentB.FormatVersion);

    public T? GetComponentA<T>() where T : ProfileComponent => ComponentA as T;
    public T? GetComponentB<T>() where T : ProfileComponent => ComponentB as T;
}
