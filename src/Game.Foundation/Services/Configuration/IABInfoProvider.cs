namespace Services.Configuration;

public interface IABInfoProvider
{
    string ActiveAbTestsInfo { get; }
}
