namespace Core.UI.Elements;

// Each turns one call of the game's logic into events, which the template connects to what it shows.

public sealed class SwitcherComponent : Component
{
    public EngineEvent BecameActive { get; } = new();
    public EngineEvent BecameInactive { get; } = new();

    public void SetActive(bool isActive) => (isActive ? BecameActive : BecameInactive).Invoke();
}

/// <summary>Raises the events of a key, whatever its letter case.</summary>
public sealed class CommonSwitcher(params CommonSwitcher.Item[] items) : SceneBehaviourEx
{
    public sealed class Item(string key)
    {
        public string Key { get; } = key;
        public EngineEvent Switched { get; } = new();
        public void Switch() => Switched.Invoke();
    }

    public void Switch(string key)
    {
        foreach (var item in items)
            if (item.Key.Equals(key, StringComparison.InvariantCultureIgnoreCase)) item.Switch();
    }
}

/// <summary>Runs the actions of a state, by its exact name.</summary>
public sealed class StateSwitcher(params StateSwitcher.StateInfo[] states) : Component
{
    public sealed class StateInfo(string name)
    {
        public string Name { get; } = name;
        public EngineEvent Action { get; } = new();
        public void Run() => Action.Invoke();
    }

    public void Switch(string name)
    {
        foreach (var state in states)
            if (state.Name == name) state.Run();
    }
}

/// <summary>Shows the object of a key, whatever its letter case, and hides the others.</summary>
public sealed class TargetSwitcher(params (string Key, SceneObject Target)[] items) : SceneBehaviourEx
{
    public void Switch(string key)
    {
        foreach (var (itemKey, target) in items) target.SetActive(itemKey.Equals(key, StringComparison.InvariantCultureIgnoreCase));
    }
}
