namespace Core.Input;

public enum InputState
{
    Active = 0,
    Disabled = 10,
    InterfaceOnly = 20,
}
