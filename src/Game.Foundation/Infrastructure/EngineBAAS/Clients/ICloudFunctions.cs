namespace Infrastructure.EngineBAAS.Clients;

public interface ICloudFunctions
{
    /// <summary>Calls a function of the backend by name. Fails with a <see cref="CloudException"/>.</summary>
    Task<string?> CallEndpointAsync(string name, IReadOnlyDictionary<string, object> arguments);
}
