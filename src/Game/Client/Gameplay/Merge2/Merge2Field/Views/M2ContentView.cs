using System.Numerics;
using Core.UI;

namespace Client.Gameplay.Merge2.Merge2Field.Views;

/// <summary>An item of the merge board, wherever it lies.</summary>
public sealed class M2ContentView : SceneBehaviourEx
{
    // Set by the template; a view that was added at run time has neither.
    public LookAtCameraComponent? LookAtCamera { get; init; }
    public Transform? OffsetPoint { get; init; }

    public void SetLookAt(bool x, bool y, bool z) => LookAtCamera?.SetLookAtXYZ(x, y, z);

    public void SetOffsetPoint(Vector3 offset) => OffsetPoint?.LocalPosition = offset;
}
