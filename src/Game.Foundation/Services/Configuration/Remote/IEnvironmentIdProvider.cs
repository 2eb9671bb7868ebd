namespace Services.Configuration.Remote;

public interface IEnvironmentIdProvider
{
    string? GetEnvironmentIdOrNull();
}

/// <summary>Names none: the service takes its default.</summary>
public sealed class EnvironmentIdProvider : IEnvironmentIdProvider
{
    public string? GetEnvironmentIdOrNull() => null;
}
