using System.Numerics;
using Client.Common.Scenarios;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Roll;
using Core.Events;
using Core.UI.Popups;
using Engine;
using Features.Tutorials;

namespace Players;

/// <summary>
/// Taps twice a second on the one place where "Next", the roll button and the build button come up. Looks elsewhere only when nothing happens there any more,
/// and now and then for a change.
/// </summary>
public sealed class ImpatientPlayer
{
    const float Interval = 0.5f, Patience = 8, LongestStay = 40;

    static readonly string[] Ways = ["go_build", "go_merge2", "OpenGameTasks"];

    readonly RunningGame _game;
    readonly Dictionary<string, double> _begun = [];
    double _changedAt, _lookedAt, _openedAt;
    int _looks;

    public ImpatientPlayer(RunningGame game)
    {
        _game = game;
        var events = game.Get<IEventBus>();
        events.Subscribe<DiceRollGameEvents.DiceRollEndEvent>(_ => _changedAt = EngineTime.Now);
        events.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            _changedAt = EngineTime.Now;
            if (window.ChangeType == PopupStateChangeEnum.BeforeShowCalled) _openedAt = EngineTime.Now;
        });
        events.Subscribe<TutorialEvents.TutorialStartedEvent>(lesson => _begun[lesson.Args.TutorialId.ToString()] = _changedAt = EngineTime.Now);
        game.Get<IScenarioService>().BlockCompleted += block =>
        {
            _changedAt = EngineTime.Now;
            bool isShown = _begun.TryGetValue(block.Id, out double begun);
            // A lesson about a way that the player has found alone is never shown.
            if (block is TutorialScenarioBlockConfig && (isShown || !ScenarioConsts.Ways.ContainsKey(block.Id)))
                Lessons[block.Id] = isShown ? EngineTime.Now - begun : 0;
        };
    }

    /// <summary>The lessons that are over, and for how many seconds each was seen.</summary>
    public Dictionary<string, double> Lessons { get; } = [];

    static Vector2 Place => new(Screen.Width / 2f, 0.12f * Screen.Height);

    bool IsWindowOpen => _game.Get<IPopupsService>().VisiblePopupOrNull is not null;

    /// <summary>The token is walking or flying.</summary>
    bool IsOnTheWay => RingrollActivity.Instance.IsActive && RingrollActivity.Instance.DiceRollService.IsRolling && !IsWindowOpen;

    bool IsBored => EngineTime.Now - _changedAt > Patience
        || EngineTime.Now - _lookedAt > LongestStay && EngineTime.Now - _openedAt > 1 && !IsWindowOpen;

    /// <summary>Plays so many seconds of game time.</summary>
    public void Play(double seconds)
    {
        _changedAt = _lookedAt = EngineTime.Now;
        for (double end = EngineTime.Now + seconds; EngineTime.Now < end;)
        {
            _game.Host.Run(Interval);
            if (!IsOnTheWay && IsBored) LookElsewhere();
            else _game.Host.TapAt(Place);
        }
    }

    void LookElsewhere()
    {
        _changedAt = EngineTime.Now;
        // After closing a window it looks elsewhere again: at the usual place it might only open the same one.
        _lookedAt = IsWindowOpen ? 0 : EngineTime.Now;
        var egg = _game.Host.Scene.Objects.FirstOrDefault(
            static thing => thing is { IsDestroyed: false, ActiveInTree: true } && thing.Get<LuckyBoxView>()?.Collider.Enabled == true);
        if (egg is not null) _game.Host.TapWorld(egg.Transform.Position);
        foreach (string name in (string[])[.. Pressable.Answers, .. Pressable.WaysToBoard, Ways[_looks++ % Ways.Length]])
            if (_game.Host.TryTap(name)) return;
    }
}
