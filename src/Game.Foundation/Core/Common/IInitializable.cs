namespace Core.Common;

/// <summary>Initialises on demand; each class decides what a repeated call does.</summary>
public interface IInitializable
{
    void TryInit();
}
