using Services.Commands;
using Services.Commands.Server;

namespace Features.PiggyBank;

/// <summary>The bank that fills with every roll, for sale as a whole.</summary>
public interface IPiggyBankService : IService
{
    bool IsPiggyBankAvailable { get; }

    /// <summary>Queues the popup that sells it.</summary>
    DefaultServerCommandRequest ScheduleOpenPiggyBankPopup(string requestPoint, CommandRunParams runParams);
}
