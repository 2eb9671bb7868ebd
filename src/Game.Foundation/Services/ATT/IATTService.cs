namespace Services.ATT;

/// <summary>READY once the player's answer to "may this app track you?" is known. Whatever traces players waits for it.</summary>
public interface IATTService : IService;
