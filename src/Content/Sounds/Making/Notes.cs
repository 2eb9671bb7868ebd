namespace Content.Sounds.Making;

/// <summary>Pitches by name.</summary>
public static class Notes
{
    /// <summary>C D E G A, and C D F G A: any two of them sound well together, and with the music of the board or of the merge board.</summary>
    static readonly int[] Scale = [0, 2, 4, 7, 9], MergeScale = [0, 2, 5, 7, 9];

    /// <summary>Hertz of a note such as "A4", "F#3" or "Bb2".</summary>
    public static float Hertz(string note)
    {
        int semitone = "C D EF G A B".IndexOf(note[0], StringComparison.Ordinal) + note.Count('#') - note.Count('b');
        return Hertz(semitone + 12 * (note[^1] - '0'));
    }

    /// <summary>Hertz of a step of the scale, counted from the C in the middle of the piano.</summary>
    public static float Step(int step) => StepOf(Scale, step);

    /// <inheritdoc cref="Step"/>
    public static float MergeStep(int step) => StepOf(MergeScale, step);

    static float StepOf(int[] scale, int step) => Hertz(48 + scale[(step % 5 + 5) % 5] + 12 * (int)MathF.Floor(step / 5f));

    /// <summary>By semitones from C0.</summary>
    static float Hertz(int semitone) => 440 * MathF.Pow(2, (semitone - 57) / 12f);
}
