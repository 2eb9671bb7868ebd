namespace Core.UI.Elements;

public enum UIElementTypeEnum
{
    None = 0,
    SettingsBtn = 1,
    CarriersBtn = 2,
    UnitsBtn = 3,
    SheltersBtn = 4,
    PassiveBtn = 5,
    TasksBtn = 6,
    ChaptersBtn = 7,
    GrenadeBtn = 8,
}
