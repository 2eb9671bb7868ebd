using Services.Database.LocalResources;
using Services.JsonSerialization;

namespace Core.Common;

public sealed class BuildInfoData
{
    public int BuildNumber { get; set; }
    public int BuildCode { get; set; }
    public string BuildCodeString => $"{BuildCode}";

    public void IncrementBuildCode() => BuildCode++;
}

public interface IBuildInfoProvider
{
    int BuildNumber { get; }
}

public sealed class BuildInfoProvider(ILocalResourcesService localResourcesService, IJsonParserService json) : IBuildInfoProvider
{
    const string BUILD_INFO_FILENAME = "build_info_android";

    /// <summary>0 if the resource is missing.</summary>
    public int BuildNumber { get; } =
        json.TryDeserialize<BuildInfoData>(localResourcesService.Load<string>(BUILD_INFO_FILENAME), out var info) ? info.BuildNumber : 0;
}

public sealed record BuildConfig(bool IsRelease);

public interface IBuildConfigService
{
    bool IsRelease { get; }
}

public sealed class BuildConfigService(ILocalResourcesService localResources, string buildconfigPath) : IBuildConfigService
{
    /// <summary>Also true if the resource is missing: players must not get a developer's build by accident.</summary>
    public bool IsRelease { get; } = localResources.Load<BuildConfig>(buildconfigPath)?.IsRelease ?? true;
}
