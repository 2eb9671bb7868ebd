using System.Numerics;
using Core.UI.Visibility;

namespace Client.Gameplay.Ringroll.Rent.Houses;

public enum RentHouseTypeEnum { Green = 0, Red = 1 }

public interface IRentHouseView
{
    void SetVisible(VisibilityParams visibility);
    void SetParent(Transform? root);

    /// <summary>Relative to the parent.</summary>
    void SetCoords(Vector3 coords);

    void SetRotation(Quaternion rotation);
    void SetLocalRotation(Quaternion rotation);
}
