namespace Services.Debugging.RuntimeDebugs;

/// <summary>Where every feature leaves its debug panel, and a small store of flags that outlives the player's profile.</summary>
public interface IDebugService : IService
{
    /// <summary>While this is off, every flag reads as its fall-back value.</summary>
    bool IsDebugStorageOn { get; set; }

    /// <summary>Null while the console is off.</summary>
    IDebugConsole? Console { get; }

    void SetConsoleFactory(IDebugConsoleFactory factory);

    /// <summary>Brings the console in line with the configuration.</summary>
    void Actualize();

    /// <summary>The first panel of a class wins.</summary>
    void AddDebugPanel(IDebugPanelConfigurer? configurer);

    bool GetBool(string key, bool rollbackValue);
    void SetBool(string key, bool value);
}
