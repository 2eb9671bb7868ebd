using Client.Gameplay.Ringroll.Roll;
using Core.Events;
using Core.GameTime;
using Core.UI.Popups;
using Features.PlayerLevels;
using Services.Commands;

namespace Players;

/// <summary>Watches that what opens by itself comes one after the other, and never between a player and the roll that was just asked for.</summary>
public sealed class WindowOrder
{
    /// <summary>Windows that open by themselves, at least sometimes.</summary>
    static readonly HashSet<string> SelfOpening = ["Cutscene", "DailyBonus", "Dialog", "Feedback", "ForceUpdate", "Offer_StarterPack", "tutorial"];

    readonly List<string> _open = [], _complaints = [];

    /// <summary>Those that already waited in the last frame. Nobody can press "roll" and see a window come up in the same moment.</summary>
    GameCommand[] _rolls = [];

    public WindowOrder(RunningGame game)
    {
        var commands = game.Get<IGameCommandsService>();
        game.Get<IEngineLifecycle>().FrameTick += _ => _rolls = [.. commands.AllCommands.OfType<RollDiceGameCommand>()];
        game.Get<IEventBus>().Subscribe<PopupGameEvents.PopupStateChanged>(change => Check(change, [.. commands.AllCommands]));
    }

    public IReadOnlyList<string> Complaints => _complaints;

    void Check(PopupGameEvents.PopupStateChanged change, GameCommand[] commands)
    {
        string window = change.ScopeName;
        // The game's automaton opens this one in a way of its own.
        if (window == new PlayerLevelPopupId().PopupId) return;
        if (change.ChangeType == PopupStateChangeEnum.AfterHide) _open.Remove(window);
        if (change.ChangeType != PopupStateChangeEnum.BeforeShowCalled || _open.Contains(window)) return;
        if (_open.Find(other => SelfOpening.Contains(window) || SelfOpening.Contains(other)) is { } below) _complaints.Add($"{window} opens over {below}");
        var waiting = commands.Where(static command => command.State == CommandStateEnum.Ready).ToArray();
        // A roll may wait for a challenge that was asked for before it, which has lessons of its own.
        bool isInChallenge = commands.Any(static command => command is { State: CommandStateEnum.Running, IsUnasked: false });
        // A player who runs short of dice is offered one thing after the other, and may ask for the next roll meanwhile.
        if (SelfOpening.Contains(window) && !isInChallenge && waiting.Any(_rolls.Contains)
            && !waiting.Any(static command => command is ShowPopupGameCommand))
            _complaints.Add($"{window} opens before a roll");
        _open.Add(window);
    }
}
