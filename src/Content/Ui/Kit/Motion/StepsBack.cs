using System.Numerics;
using Core.UI.Elements;

namespace Content.Ui.Kit;

/// <summary>Slides away while something else needs the screen, and comes back a moment after that. Between two quick rolls it stays away.</summary>
/// <param name="blockable">Blocked while something else needs the screen.</param>
/// <param name="way">Towards the nearest edge.</param>
public sealed class StepsBack(BlockableComponent blockable, Vector2 way) : Component
{
    const float Out = 0.25f, In = 0.4f, Patience = 0.35f, Fading = 0.1f;

    readonly List<Label> _writing = [];
    readonly List<Badge> _marks = [];
    Vector2 _place;
    Tween? _motion, _fading;
    bool _isWanted = true, _isThere = true;
    float _waited;

    /// <summary>Comes back at once, for a tutorial that points at it.</summary>
    public void ComeBack() => (_isWanted, _waited) = (true, Patience);

    protected override void OnCreated()
    {
        _place = RectTransform!.AnchoredPosition;
        blockable.Blocked.AddListener(() => (_isWanted, _waited) = (false, 0));
        blockable.Unblocked.AddListener(() => _isWanted = true);
    }

    protected override void OnUpdate(float delta)
    {
        if (_isWanted == _isThere || _isWanted && (_waited += delta) < Patience) return;
        _isThere = _isWanted;
        _motion?.Kill();
        _motion = _isThere
            ? RectTransform!.SlideTo(_place, In).SetEase(Ease.OutBack)
            : RectTransform!.SlideTo(_place + way, Out).SetEase(Ease.InOutQuad);
        FadeWriting();
    }

    /// <summary>
    /// Fades texts out as it leaves, and in shortly before it is back: half a word at the edge would look like a mistake. Hides attention marks too.
    /// </summary>
    void FadeWriting()
    {
        _writing.Clear();
        SceneObject.GetAllInChildren(_writing, includeInactive: true);
        _marks.Clear();
        SceneObject.GetAllInChildren(_marks, includeInactive: true);
        foreach (var mark in _marks) mark.SceneObject.SetActive(_isThere);
        _fading?.Kill();
        _fading = Tweens.Value(_isThere ? 0 : 1, _isThere ? 1 : 0, Fading, alpha =>
        {
            foreach (var text in _writing) text.Color = text.Color.WithAlpha(alpha);
        }, SceneObject).SetDelay(_isThere ? In / 4 : 0);
    }
}
