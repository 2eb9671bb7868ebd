using Services.JsonSerialization;

namespace Services.Profile;

/// <summary>A component that this build has no class for or can't read. It is saved as it was found.</summary>
public sealed class UnreadProfileComponent : ProfileComponent, IKeptJson
{
    public UnreadProfileComponent(JsonRecord json) : base(default) => (Json, Damaged) = (json, json);

    public JsonRecord Json { get; }

    protected override ProfileComponent MergeData(ProfileComponentMergeParams args) => args.ComponentB;
    protected override void ReplaceData(ProfileComponent otherComponent) { }

    public override string ToString() => "[not readable]";
}
