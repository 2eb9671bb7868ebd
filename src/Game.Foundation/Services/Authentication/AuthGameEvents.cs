namespace Services.Authentication;

public static class AuthGameEvents
{
    /// <summary>The player has a session. Once per run.</summary>
    public sealed class AuthenticateSuccessEvent(AuthData authData) : GameEvent
    {
        public AuthData AuthData { get; } = authData;
    }

    /// <summary>A cloud save found no session.</summary>
    public sealed class TryReconnectEvent : GameEvent;
}
