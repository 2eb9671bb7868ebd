using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>Two copies of one component, and where each came from.</summary>
public readonly record struct ProfileComponentMergeParams(
    ProfileComponent ComponentA, ProfileComponent ComponentB, DataSourceEnum SourceA, DataSourceEnum SourceB)
{
    public long MaxRevision => Math.Max(ComponentA.Revision, ComponentB.Revision);
    public int MaxFormatVersion => Math.Max(ComponentA.FormatVersion, ComponentB.FormatVersion);

    public T? GetComponentA<T>() where T : ProfileComponent => ComponentA as T;
    public T? GetComponentB<T>() where T : ProfileComponent => ComponentB as T;
}
