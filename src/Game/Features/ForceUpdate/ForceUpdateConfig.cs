using System.Globalization;

namespace Features.ForceUpdate;

public enum ForceUpdateProjectConfigKeyEnum
{
    ForceUpdate = 0,
}

/// <param name="UpdateRules">The first one that names the running version decides.</param>
public sealed record ForceUpdateConfig(AppUpdateRule[]? UpdateRules);

/// <param name="UpdateRule">The name of an <see cref="UpdateRuleEnum"/>.</param>
public sealed record AppUpdateRule(string[] VersionsToUpdate, string UpdateRule)
{
    public UpdateRuleEnum GetUpdateRuleValue() => Enum.Parse<UpdateRuleEnum>(UpdateRule);
}

public enum UpdateRuleEnum
{
    None = 0,

    /// <summary>This version can't be played any more.</summary>
    ForceUpdate = 1,

    RecommendUpdate = 2,
}

/// <summary>Versions are the same when all their numbers are: 1.2 is not 1.2.0.</summary>
public sealed class AppVersion(string version)
{
    public IReadOnlyList<int> Numbers { get; } = [.. version.Split('.').Select(Parse)];

    public bool IsSameAs(AppVersion other) => Numbers.SequenceEqual(other.Numbers);

    /// <summary>Anything that is not a number counts as 9.</summary>
    static int Parse(string part) => int.TryParse(part, NumberStyles.Any, CultureInfo.InvariantCulture, out int number) ? number : 9;
}

public static class ForceUpdateConsts
{
    /// <summary>Shows how the rules are written; no game has this version.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(ForceUpdateProjectConfigKeyEnum.ForceUpdate)] = new ForceUpdateConfig(
        [
            new(["0.0.0"], nameof(UpdateRuleEnum.ForceUpdate)),
            new(["0.0.0"], nameof(UpdateRuleEnum.RecommendUpdate)),
        ]),
    };
}
