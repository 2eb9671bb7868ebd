namespace Core.CoreMath;

public sealed record Float2Range(float MinX, float MaxX, float MinY, float MaxY)
{
    public Float2Range() : this(0, 0, 0, 0) { }
}
