namespace Services.Algorithms.HashTables;

public static class HashUtils
{
    /// <summary>The same for the same numbers in any order; a number that comes twice counts twice.</summary>
    public static int GetIntsHashCode(IEnumerable<int> integers)
    {
        int hash = 0;
        foreach (int integer in integers) hash = unchecked(hash + Mix(integer));
        return hash;
    }

    public static bool IntsHashesAreEqual(IEnumerable<int> completedPoints, IEnumerable<int> profilePoints) =>
        GetIntsHashCode(completedPoints) == GetIntsHashCode(profilePoints);

    static int Mix(int x)
    {
        unchecked
        {
            x = (x ^ x >> 17) * 0x31848BAB;
            x = (x ^ x >> 11) * (int)0xAC4C1B51;
            x = (x ^ x >> 15) * 0x31848BAB;
            return x ^ x >> 14;
        }
    }
}
