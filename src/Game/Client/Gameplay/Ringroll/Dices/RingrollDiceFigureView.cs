using System.Numerics;
using Core.UI;

namespace Client.Gameplay.Ringroll.Dices;

/// <summary>The body of a die, which turns so that a number lies on top.</summary>
public interface IRingrollDiceFigureView : ITransformView
{
    int CurrentTopNumber { get; }
    void SetTopNumberSide(int number);
    void Dispose();
    void SetSize(float size);
}

public abstract class RingrollDiceFigureView : SceneBehaviourEx, IRingrollDiceFigureView
{
    /// <summary>For the scale of the body.</summary>
    public EngineEventVector3 SizeChanged { get; } = new();

    /// <summary>For the rotation of what lies inside the body.</summary>
    public EngineEventQuaternion OrientationChanged { get; } = new();

    public int CurrentTopNumber { get; private set; }

    public void SetTopNumberSide(int number)
    {
        CurrentTopNumber = number;
        OrientationChanged.Invoke(Angles.FromEuler(GetNumberRotation(number)));
    }

    public void SetSize(float size) => SizeChanged.Invoke(new(size));
    public void Dispose() { }

    /// <summary>Degrees that bring the number to the top.</summary>
    protected abstract Vector3 GetNumberRotation(int number);
}

public sealed class SixSideRingrollDiceFigureView : RingrollDiceFigureView
{
    protected override Vector3 GetNumberRotation(int number) => number switch
    {
        2 => new(0, 0, 90),
        3 => new(90, 0, 0),
        4 => new(-90, 0, 0),
        5 => new(0, 0, -90),
        6 => new(0, 0, 180),
        _ => default,
    };
}
