using Services.Profile;

namespace Client.Common.Scenarios;

/// <summary>The steps of the story that the player has seen.</summary>
public sealed class ScenarioProfileComponent(List<string> passedStepIds) : ProfileComponent(ProfileComponentTypeEnum.Scenario)
{
    public ScenarioProfileComponent() : this([]) { }

    public event Action<string>? ScenarioChanged;

    /// <summary>In the order in which they were passed.</summary>
    public List<string> PassedStepIds { get; private set; } = passedStepIds;

    public void SetPassed(string key)
    {
        if (GetIsPassed(key)) return;
        PassedStepIds.Add(key);
        IncrementRevision();
        ScenarioChanged?.Invoke(key);
    }

    public bool GetIsPassed(string key) => PassedStepIds.Contains(key);

    /// <summary>The newer copy as a whole.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args)
    {
        var (a, b) = (args.GetComponentA<ScenarioProfileComponent>(), args.GetComponentB<ScenarioProfileComponent>());
        var newer = a is not null && b is not null ? a.Revision > b.Revision ? a : b : a ?? b;
        return new ScenarioProfileComponent([.. newer?.PassedStepIds ?? []]);
    }

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is ScenarioProfileComponent other) PassedStepIds = [.. other.PassedStepIds];
    }

    public override string ToString() => $"[{nameof(ScenarioProfileComponent)}: passedStepIds: {string.Join(", ", PassedStepIds)} {base.ToString()}]";
}
