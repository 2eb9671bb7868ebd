using System.Numerics;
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
        // Out of the die, which may be about to go.
        figure.SetParent(null);
        figures.ReturnInstanceToPool(figure.ThisSceneObject);
    }
}
