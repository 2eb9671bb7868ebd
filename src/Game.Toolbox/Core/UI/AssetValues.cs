using System.Numerics;
using Core.CoreMath;

namespace Core.UI;

// Tuning values that several components of a template share: change the one holder, and all of them follow.

public class AssetGenericValue<T>(T value)
{
    public virtual T Value => value;
}

public sealed class AssetFloat(float value) : AssetGenericValue<float>(value);
public sealed class AssetInt(int value) : AssetGenericValue<int>(value);
public sealed class AssetInt2((int, int) value) : AssetGenericValue<(int, int)>(value);
public sealed class AssetIntRange(IntRange value) : AssetGenericValue<IntRange>(value);
public sealed class AssetFloatRange(FloatRange value) : AssetGenericValue<FloatRange>(value);
public sealed class AssetColor(Color value) : AssetGenericValue<Color>(value);
public sealed class AssetAnimationCurve(Curve value) : AssetGenericValue<Curve>(value);
public sealed class AssetRect(Rect value) : AssetGenericValue<Rect>(value);
public sealed class AssetVector2(Vector2 value) : AssetGenericValue<Vector2>(value);
public sealed class AssetVector3(Vector3 value) : AssetGenericValue<Vector3>(value);
public sealed class AssetVector2Int(Vector2Int value) : AssetGenericValue<Vector2Int>(value);
public sealed class AssetVector2IntArray(Vector2Int[] value) : AssetGenericValue<Vector2Int[]>(value);
public sealed class AssetKeyCode(Key value) : AssetGenericValue<Key>(value);
public sealed class AssetStringArray(string[] value) : AssetGenericValue<string[]>(value);

public sealed class AssetString(string value = "") : AssetGenericValue<string>(value)
{
    string _value = value;

    public override string Value => _value;

    public void Init(string value) => _value = value;
}

/// <summary>The game runs on neither phone system, so it is always the value for the others.</summary>
public sealed class AssetFloatPlatformDependent(float ios, float android, float other)
    : AssetGenericValue<float>(OperatingSystem.IsIOS() ? ios : OperatingSystem.IsAndroid() ? android : other);

// Arrays of shared values.

public sealed class AssetKeyCodeRefArray(params AssetKeyCode[] assets)
{
    public Key[] Value => Array.ConvertAll(assets, static asset => asset.Value);
}

public sealed class AssetStringRefArray(params AssetString[] assets)
{
    public string[] Value => Array.ConvertAll(assets, static asset => asset.Value);
}

public sealed class AssetVector2IntRefArray(params AssetVector2Int[] assets)
{
    public AssetVector2Int[] Value => assets;
}
