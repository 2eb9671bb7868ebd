using System.Numerics;

namespace Core.UI;

// The typed outputs of views, which templates connect to what they show.

public class EngineEventBool : EngineEvent<bool>;
public class EngineEventString : EngineEvent<string>;
public class EngineEventString3 : EngineEvent<string, string, string>;
public class EngineEventObject : EngineEvent<object?>;
public class EngineEventInt : EngineEvent<int>;
public class EngineEventFloat : EngineEvent<float>;
public class EngineEventFloatFloat : EngineEvent<float, float>;
public class EngineEventLong : EngineEvent<long>;
public class EngineEventDateTime : EngineEvent<DateTime>;
public class EngineEventVector3 : EngineEvent<Vector3>;
public class EngineEventQuaternion : EngineEvent<Quaternion>;
public class EngineEventSprite : EngineEvent<Sprite?>;
public class EngineEventColor : EngineEvent<Color>;

/// <summary>A picture that was read from a file.</summary>
public class EngineEventTexture2D : EngineEvent<Sprite?>;
