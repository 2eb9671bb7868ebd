using System.Numerics;

namespace Core.UI.Fx;

/// <summary>Plays particle effects by the names of their templates.</summary>
public interface IFxService : IService
{
    void Play(FxParams args);

    /// <summary>The one proxy of an effect, also when there is no such template.</summary>
    FxProxy GetFx(string effectId);
}

/// <param name="Coords">Place in the world.</param>
public readonly record struct FxPlayParams(Vector3 Coords, Vector3 Scale);

/// <param name="Id">Name of the effect's template.</param>
public readonly record struct FxParams(string Id, FxPlayParams PlayArgs);
