namespace Client.Gameplay.Ringroll.Jail;

public enum JailExitTypeEnum { Success = 0, Failed = 1 }

/// <summary>Travels through a visit to the jail, and through each throw in it.</summary>
/// <param name="callback">Told of the end.</param>
/// <param name="diceMatchSuccess">The dice of a throw are equal.</param>
/// <param name="diceMatchFailed">They are not.</param>
public sealed class JailParameters(Callback? callback, Action? diceMatchSuccess = null, Action? diceMatchFailed = null) : CallbackChainParams(callback)
{
    public JailExitTypeEnum JailExitResult { get; set; } = JailExitTypeEnum.Failed;

    public void DicesEqualSuccess() => diceMatchSuccess?.Invoke();
    public void DicesEqualFail() => diceMatchFailed?.Invoke();
}
