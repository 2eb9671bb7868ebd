using Content.Sounds.Making;

namespace Content.Sounds.Music;

/// <summary>The reverb of a small wooden room. Without it, the instruments sound as if they played in different places.</summary>
static class Room
{
    const float Share = 0.16f;

    /// <summary>The distances between the walls, in samples. They are prime numbers, so that the echoes hardly ever coincide.</summary>
    static readonly int[] Ways = [1123, 1367, 1579, 1811];

    /// <summary>Adds the reverb to a loop. The end of the loop is still heard at its beginning.</summary>
    public static void Add(float[] left, float[] right)
    {
        var walls = Ways.Select(static way => new float[way]).ToArray();
        Span<float> dull = stackalloc float[walls.Length];
        Span<float> heard = stackalloc float[walls.Length];
        Span<int> at = stackalloc int[walls.Length];
        // The last second is played once before, so that the room is already filled when the loop begins.
        for (int i = -Wave.Rate; i < left.Length; i++)
        {
            int place = i < 0 ? i + left.Length : i;
            float sum = 0;
            for (int wall = 0; wall < walls.Length; wall++)
            {
                dull[wall] += 0.35f * (walls[wall][at[wall]] - dull[wall]); // wood swallows what is high
                heard[wall] = dull[wall];
                sum += heard[wall];
            }
            // Each wall throws back what came from the others.
            for (int wall = 0; wall < walls.Length; wall++)
            {
                walls[wall][at[wall]] = (wall % 2 == 0 ? left[place] : right[place]) + 0.78f * (heard[wall] - sum / 2);
                if (++at[wall] == Ways[wall]) at[wall] = 0;
            }
            if (i < 0) continue;
            left[i] += Share * (heard[0] + heard[2]);
            right[i] += Share * (heard[1] + heard[3]);
        }
    }
}
