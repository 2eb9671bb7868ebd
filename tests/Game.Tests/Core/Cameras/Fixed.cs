using Core.Common;
using Services.Configuration;

namespace Game.Tests.Core.Cameras;

/// <summary>A configuration that nobody changes.</summary>
sealed class Fixed<T>(T config) : IConfigProxy<T>
{
    public event Action? Updated { add { } remove { } }
    public T Config => config;
    public bool IsInited => true;
    public EventWrapper EventWrapper { get; } = new();
    public T Reload() => config;
}
