using Services.Database.LocalResources;

namespace Core.Common;

public sealed record BuildConfig(bool IsRelease);

public interface IBuildConfigService
{
    bool IsRelease { get; }
}

public sealed class BuildConfigService(ILocalResourcesService localResources, string buildconfigPath) : IBuildConfigService
{
    /// <summary>Also when nothing says so: players must not get a developer's build by accident.</summary>
    public bool IsRelease { get; } = localResources.Load<BuildConfig>(buildconfigPath)?.IsRelease ?? true;
}
