namespace Services.Connectivity;

/// <summary>For what a player asks for and needs the internet for.</summary>
public interface IInternetCheckService : IService
{
    /// <summary>Answers inside the call. When there is no internet, the player is told first.</summary>
    void CheckInternetState(InternetCheckCallback checkCallback);

    void ShowNoInternetInfo();
}

public readonly record struct InternetCheckResult(bool IsInternetAvailable);

public sealed class InternetCheckCallback(Action<InternetCheckResult>? callback = null)
{
    public void Run(InternetCheckResult result) => callback?.Invoke(result);
}
