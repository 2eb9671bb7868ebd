using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Services.Profile;

/// <summary>Joins two copies of a profile, each component by its own rule. An empty copy and the default profile yield to a real one.</summary>
public sealed class ProfileMerger(string[] allComponentTypes, ILogsService logsService, IJsonParserService? json = null) : IDataMerger<ProfileData>
{
    public DataResponse<ProfileData>? Merge(DataResponse<ProfileData>? responseA, DataResponse<ProfileData>? responseB)
    {
        if (responseA is not { Data: { IsEmpty: false } a })
        {
            logsService.Verbose("Data A is null or empty");
            return responseB;
        }
        if (responseB is not { Data: { IsEmpty: false } b })
        {
            logsService.Verbose("Data B is null or empty");
            return responseA;
        }
        logsService.Verbose("Merge start");
        if (responseA.Source == DataSourceEnum.FromConfig)
        {
            logsService.Verbose("Data A is from config → take B");
            return responseB;
        }
        if (responseB.Source == DataSourceEnum.FromConfig)
        {
            logsService.Verbose("Data B is from config → take A");
            return responseA;
        }

        var merged = new ProfileData();
        foreach (string key in allComponentTypes.Union(a.Components.Keys).Union(b.Components.Keys))
        {
            var (ofA, ofB) = (a.Components.GetValueOrDefault(key), b.Components.GetValueOrDefault(key));
            if (ofA is null || ofB is null || ofA.GetType() != ofB.GetType())
            {
                if (ofA is not null) merged.Take(key, ofA);
                if (ofB is not null) merged.Take(key, ofB);
                continue;
            }
            if (json is not null) (ofA, ofB) = (ofA.MendedBy(ofB, json), ofB.MendedBy(ofA, json));
            // Joined with an older copy of itself, a component would get back what has been spent since.
            merged.Take(key, responseA.IsOwn ? Newer(ofA, ofB) : Merge(key, new(ofA, ofB, responseA.Source, responseB.Source)));
        }
        merged.TakeSetAside(a);
        merged.TakeSetAside(b);
        return new(merged, DataSourceEnum.Merged);
    }

    ProfileComponent Merge(string key, ProfileComponentMergeParams copies)
    {
        try
        {
            var result = copies.ComponentA.Merge(copies);
            logsService.Verbose($"""
                MERGING {key}:
                → Current: {LoggedText.Of(copies.ComponentA)}
                → Incoming: {LoggedText.Of(copies.ComponentB)}
                Result: {LoggedText.Of(result)}
                """);
            return result;
        }
        catch (Exception error)
        {
            logsService.Exception($"The copies of {key} can't be merged, and the newer one is taken: {error.Message}", error);
            return Newer(copies.ComponentA, copies.ComponentB);
        }
    }

    static ProfileComponent Newer(ProfileComponent a, ProfileComponent b) => a.Revision > b.Revision ? a : b;
}
