using System.Globalization;
using System.Numerics;
using Core.Animations.State;
using Core.UI;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>One die: its figure, and what that shows.</summary>
public sealed class DiceAnimatorViewModel(IDiceAnimatorView view, ITemplatesPool figures, IConfigProxy<DiceViewConfig> config)
{
    static readonly Vector3 OutOfSight = 100 * Vector3.UnitY;

    IRingrollDiceFigureView? _figure;
    DiceViewTypeEnum? _look;
    int _number;

    /// <summary>The new figure shows the number that the old one showed.</summary>
    public async Task ShowLookAsync(DiceViewTypeEnum look)
    {
        _look = look;
        var instance = await figures.GetInstanceAsync(look.ToString());
        if (_look != look)
        {
            figures.ReturnInstanceToPool(instance);
            return;
        }
        RemoveFigure();
        if (!instance.Exists() || instance.Get<IRingrollDiceFigureView>() is not { } figure) return;
        _figure = figure;
        figure.SetParent(view.FigureContainer);
        (instance.Transform.LocalPosition, instance.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        figure.SetSize(config.Config.DiceSize);
        figure.SetTopNumberSide(_number);
    }

    public void RunDiceAnimation(float duration, Vector3 coords, Vector3 throwDirection, int resultNumber)
    {
        _number = resultNumber;
        _figure?.SetTopNumberSide(resultNumber);
        view.Roll(coords, throwDirection, duration);
    }

    public void HideDice() => view.SetTR(OutOfSight, Quaternion.Identity);

    public void Dispose()
    {
        _look = null;
        RemoveFigure();
        view.Dispose();
    }

    void RemoveFigure()
    {
        if (_figure is not { } figure) return;
        _figure = null;
        figure.Dispose();
        // Detached first: the die may be about to be destroyed.
        figure.SetParent(null);
        figures.ReturnInstanceToPool(figure.ThisSceneObject);
    }
}

public interface IDiceAnimatorView
{
    /// <summary>Holds the die's figure.</summary>
    Transform FigureContainer { get; }

    /// <summary>Plays one of the throws at random. The die comes to rest at <paramref name="coords"/>.</summary>
    void Roll(Vector3 coords, Vector3 throwDirection, float duration);

    void SetTR(Vector3 coords, Quaternion rotation);
    void Dispose();
}

/// <summary>Moves one die. Its animator must contain only throws, named "throw_0", "throw_1" and so on.</summary>
public sealed class DiceAnimatorView : SceneBehaviourEx, IDiceAnimatorView
{
    public required Transform OffsetContainer { get; init; }
    public required Transform FigureContainer { get; init; }
    public required AnimatorProxy Animator { get; init; }

    public void Roll(Vector3 coords, Vector3 throwDirection, float duration)
    {
        SetTR(coords, Angles.TryLook(throwDirection, Vector3.UnitY, out var rotation) ? rotation : OffsetContainer.LocalRotation);
        int way = RandomSource.Int(0, Animator.Animator?.Clips.Count ?? 0);
        Animator.Play(new AnimationRunParams(string.Create(CultureInfo.InvariantCulture, $"throw_{way}"), duration));
    }

    public void SetTR(Vector3 coords, Quaternion rotation) => (OffsetContainer.LocalPosition, OffsetContainer.LocalRotation) = (coords, rotation);

    public void Dispose() => ThisSceneObject?.Destroy();
}
