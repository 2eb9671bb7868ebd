namespace Services.GameEconomy;

/// <summary>Writes down what players earn and spend, for whoever balances the economy.</summary>
public interface IEconomyRecorder : IDisposable
{
    /// <summary>Whether each change gets a line of its own. The sums are kept in any case.</summary>
    bool IsRecording { get; set; }

    string GetReportString();

    /// <summary>Makes a new file beside the player's saves.</summary>
    void SaveRecord();
}

/// <param name="BalanceType">A currency, or an item of the inventory.</param>
public readonly record struct EconomyChangeInfo(string BalanceType, int Delta);
