namespace Services.Configuration.Remote;

public sealed class ConfigVersion
{
    public int V { get; init; }

    public override string ToString() => $"version={V}";
}
