namespace Client.Gameplay.Ringroll.Jail;

public interface IJailService
{
    JailConfig Config { get; }

    /// <summary>Throws that a visit allows.</summary>
    int JailTriesCount { get; }

    /// <summary>The whole visit. Succeeds when the player has thrown equal dice, fails when he had to pay.</summary>
    void StartJail(Callback callback);

    /// <summary>Lets the player earn the exit.</summary>
    void TryFreeExit(Callback callback);

    /// <summary>One throw; run it with <see cref="JailParameters"/>.</summary>
    ChainWrapper<CallbackChainParams> CreateRollChain();
}
