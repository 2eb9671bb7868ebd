using Content.Ui.Kit;

namespace Content.RoomBuild;

/// <summary>Lets a part pop up when it is wanted, and shrink away when it no longer is. What is wanted from the beginning is simply there.</summary>
/// <param name="isWanted">Returns null while that is not known yet.</param>
/// <param name="delay">Seconds that it waits for others to come first.</param>
sealed class ShownWhile(Popping part, Func<bool?> isWanted, float delay = 0) : Component
{
    bool? _isShown;
    float _waited;

    protected override void OnUpdate(float delta)
    {
        if (isWanted() is not { } wanted || wanted == _isShown)
        {
            _waited = 0;
            return;
        }
        _waited += delta;
        if (_isShown is not null && wanted && _waited < delay) return;
        if (_isShown is null && wanted) part.BeginVisible();
        else part.SetVisible(new(new(wanted)));
        _isShown = wanted;
    }
}
