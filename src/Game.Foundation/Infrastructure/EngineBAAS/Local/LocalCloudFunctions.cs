using System.Globalization;
using Infrastructure.EngineBAAS.Clients;

namespace Infrastructure.EngineBAAS.Local;

public sealed class LocalCloudFunctions : ICloudFunctions
{
    public Task<string?> CallEndpointAsync(string name, IReadOnlyDictionary<string, object> arguments) => Task.FromResult(name switch
    {
        "GetServerDateTime" => $$"""{"t":"{{DeviceClock.UtcNow.ToString("O", CultureInfo.InvariantCulture)}}"}""",
        _ => null,
    });
}
