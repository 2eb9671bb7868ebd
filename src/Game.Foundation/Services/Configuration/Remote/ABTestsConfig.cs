namespace Services.Configuration.Remote;

public sealed class ABTestsConfig
{
    public string[]? ActiveTests { get; init; } = [];

    public override string ToString() => string.Concat((ActiveTests ?? []).Select(static test => test + "  |  "));
}
