namespace Services.GameControllers.GameStates;

public enum GlobalCommandEnum
{
    StartGame = 0,
}
