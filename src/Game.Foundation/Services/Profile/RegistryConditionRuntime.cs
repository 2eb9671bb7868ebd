using Gameplay.Conditions;

namespace Services.Profile;

/// <summary>Base of the conditions that watch one value of the registry. The derived constructor makes the first check.</summary>
public abstract class RegistryConditionRuntime : ConditionRuntime
{
    readonly string _key;

    protected RegistryConditionRuntime(GameConditionConfig config, string key, IProfileService profileService) : base(config)
    {
        _key = key;
        Registry = profileService.GetProfileComponent<RegistryProfileComponent>();
        Registry.RegistryChanged += OnRegistryChanged;
    }

    protected RegistryProfileComponent Registry { get; }

    protected override void OnDispose() => Registry.RegistryChanged -= OnRegistryChanged;

    protected static float Share(int value, int target) => target == 0 ? 1 : (float)value / target;

    void OnRegistryChanged(object? sender, RegistryChangeInfo change)
    {
        if (change.Key.Equals(_key, StringComparison.OrdinalIgnoreCase)) CheckIfReady();
    }
}
