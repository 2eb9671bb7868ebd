using System.Numerics;
using Core.UI;

namespace Client.Gameplay.Ringroll.FieldCover;

/// <summary>One tile of the cover: closed it hides a cell of the merge board, open it is out of sight.</summary>
public sealed class RingrollCellCoverView : SceneBehaviourEx
{
    static readonly Vector3 Tipped = new(90, 0, 0);

    Tween? _push, _hide, _show;

    /// <summary>Moves and tips.</summary>
    public required Transform Container { get; init; }

    /// <summary>Within the container; goes out of sight while the tile is open.</summary>
    public required Transform ViewContainer { get; init; }

    /// <summary>Seconds down, and as many up again.</summary>
    public float PushDuration { get; init; } = 0.1f;

    public Vector3 PushOffset { get; init; }
    public float HideDuration { get; init; } = 0.9f;
    public float ShowDuration { get; init; } = 0.9f;
    public Vector3 HideOffsetCoords { get; init; } = new(0, 0.5f, 0);
    public Vector3 DisableCoords { get; init; } = new(0, -1000, 0);

    public EngineEvent Pushed { get; } = new();
    public EngineEvent HideStarted { get; } = new();
    public EngineEvent ShowStarted { get; } = new();

    public void Push()
    {
        _push?.Restart();
        Pushed.Invoke();
    }

    public void ShowSwitchAnimation(bool isClosed, bool isInstant)
    {
        var (wanted, other) = isClosed ? (_show, _hide) : (_hide, _show);
        other?.Pause();
        _push?.Complete();
        wanted?.Restart();
        if (isInstant) wanted?.Complete();
    }

    protected override void OnCreated()
    {
        _push = Container.MoveLocalTo(PushOffset, PushDuration).From(Vector3.Zero).SetEase(Ease.OutQuad).SetLoops(2, yoyo: true).OnComplete(() =>
        {
            Container.LocalRotation = Quaternion.Identity;
            Container.LocalScale = Vector3.One;
        }).KeptWhenDone().Paused();

        _hide = new Sequence(Container)
            .InsertCallback(0, HideStarted.Invoke)
            .Insert(0, Tip(Vector3.Zero, Tipped, HideDuration / 2))
            .Insert(0, Move(Vector3.Zero, HideOffsetCoords, HideDuration / 2))
            .InsertCallback(HideDuration * 0.48f, () => ViewContainer.LocalPosition = DisableCoords)
            .AppendInterval(HideDuration / 2).KeptWhenDone().Paused();

        // Built last: every motion sets its first pose when it is built, and a new tile must be open.
        const float start = 0.2f;
        ViewContainer.LocalPosition = DisableCoords;
        _show = new Sequence(Container)
            .InsertCallback(ShowDuration * start, () =>
            {
                ShowStarted.Invoke();
                ViewContainer.LocalPosition = Vector3.Zero;
            })
            .Insert(ShowDuration * start, Move(HideOffsetCoords, Vector3.Zero, ShowDuration / 2))
            .Insert(ShowDuration * start, Tip(Tipped, Vector3.Zero, ShowDuration / 2))
            .AppendInterval(ShowDuration * (0.5f - start)).KeptWhenDone().Paused();
    }

    ValueTween<Vector3> Move(Vector3 from, Vector3 to, float seconds) => Container.MoveLocalTo(to, seconds).From(from).SetEase(Ease.OutQuad);
    ValueTween<Vector3> Tip(Vector3 from, Vector3 to, float seconds) => Container.SpinTo(to, seconds).From(from).SetEase(Ease.OutQuad);
}
