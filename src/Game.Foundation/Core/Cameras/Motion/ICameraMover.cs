using System.Numerics;

namespace Core.Cameras.Motion;

public interface ICameraMover : IDisposable
{
    bool IsControlable { get; set; }
    float CustomSpeedMult { get; set; }
    float TotalSpeedMult { get; }

    /// <summary>Setting it moves the camera at once and ends any glide.</summary>
    Vector3 ActualCameraPosition { get; set; }

    Vector3 CurrentCoords { get; }

    /// <summary>-1 for each axis that moves against the input, else 1.</summary>
    Vector3 InvertedAxis { get; }

    void ResetToDefault();

    /// <summary>Glides there.</summary>
    void SetCameraPosition(Vector3 position);

    /// <inheritdoc cref="ICameraFacade.MoveCamera"/>
    void MoveCamera(Vector3 moveDir);

    void SetMoveParameters(ICameraMoveParameters? parameters);
}
