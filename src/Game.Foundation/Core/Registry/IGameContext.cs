using System.Diagnostics.CodeAnalysis;

namespace Core.Registry;

public enum GameContextParameterEnum
{
    location = 0,
}

/// <summary>Named values that features share with each other, such as where the player is.</summary>
public interface IGameContext
{
    void SetContextValue(string key, object value);
    bool TryGetValue(string key, [NotNullWhen(true)] out object? value);
}

public sealed class GameContext : IGameContext
{
    readonly Dictionary<string, object> _context = new() { [nameof(GameContextParameterEnum.location)] = "none" };

    public void SetContextValue(string key, object value) => _context[key] = value;
    public bool TryGetValue(string key, [NotNullWhen(true)] out object? value) => _context.TryGetValue(key, out value);
}
