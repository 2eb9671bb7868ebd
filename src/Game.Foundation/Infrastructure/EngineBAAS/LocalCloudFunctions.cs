using System.Globalization;

namespace Infrastructure.EngineBAAS;

public interface ICloudFunctions
{
    /// <summary>Calls a function of the backend by name. Fails with a <see cref="CloudException"/>.</summary>
    Task<string?> CallEndpointAsync(string name, IReadOnlyDictionary<string, object> arguments);
}

public sealed class LocalCloudFunctions : ICloudFunctions
{
    public Task<string?> CallEndpointAsync(string name, IReadOnlyDictionary<string, object> arguments) => Task.FromResult(name switch
    {
        "GetServerDateTime" => $$"""{"t":"{{DeviceClock.UtcNow.ToString("O", CultureInfo.InvariantCulture)}}"}""",
        _ => null,
    });
}
