using System.Numerics;

namespace Services.Algorithms.Spatials;

public interface ISpatialHashObject2D
{
    Vector2 GetPosition();
    float GetRadius();
}

/// <summary>Finds what is near an object without looking at all of them. Each frame the owner empties it and inserts everything again.</summary>
public sealed class SpatialHash2D<T>(int cols, int rows, float sceneWidth, float sceneHeight, float minX, float minY) where T : ISpatialHashObject2D
{
    readonly List<T>[] _buckets = [.. Enumerable.Range(0, cols * rows).Select(static _ => new List<T>())];
    readonly float _cellSizeX = sceneWidth / cols, _cellSizeY = sceneHeight / rows;

    public void ClearBuckets_DoEachFrame()
    {
        foreach (var bucket in _buckets) bucket.Clear();
    }

    /// <summary>Adds the object to the bucket of each of its four corners, so a small object is added to the same bucket four times.</summary>
    public void Insert(T obj)
    {
        foreach (int id in GetBucketIDs(obj))
            if (IsBucket(id)) _buckets[id].Add(obj);
    }

    /// <summary>The objects that share a bucket with one of its corners. They include the object itself, and some of them several times.</summary>
    public List<T> GetNearby(T obj)
    {
        var found = new List<T>();
        foreach (int id in GetBucketIDs(obj))
            if (IsBucket(id)) found.AddRange(_buckets[id]);
        return found;
    }

    /// <summary>
    /// The bucket ids of its four corners. A corner outside the scene gets the id of a bucket in another row, or an id without a bucket.
    /// </summary>
    public int[] GetBucketIDs(T obj)
    {
        var (middle, radius) = (obj.GetPosition(), obj.GetRadius());
        return [IdOf(-radius, -radius), IdOf(radius, -radius), IdOf(radius, radius), IdOf(-radius, radius)];

        int IdOf(float x, float y) =>
            (int)MathF.Floor((middle.Y + y - minY) / _cellSizeY) * cols + (int)MathF.Floor((middle.X + x - minX) / _cellSizeX);
    }

    bool IsBucket(int id) => id >= 0 && id < _buckets.Length;
}
