namespace Services.GameControllers.GameStates;

public enum GlobalStateEnum
{
    None = 0,
    Init = 1,
    Main = 20,
}
