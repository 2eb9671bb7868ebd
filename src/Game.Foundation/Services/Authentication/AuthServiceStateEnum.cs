namespace Services.Authentication;

public enum AuthServiceStateEnum
{
    None = 0,
    AuthStartEntered = 1,
    AuthRestartEntered = 2,
    AuthWaiting = 3,
    AuthCompleteEntered = 4,
    AuthFailEntered = 5,
    TimeoutEndEntered = 6,
    AuthAnonymousEntered = 7,
    AuthAnonymousWaiting = 8,
}
