using Content.Sounds.Making;

namespace Content.Sounds.Music;

/// <summary>
/// A piece in bars of four beats that has no end: what still rings at its last bar is heard in its first. Notes are written as eighths, with a dot for
/// each one in which nothing new begins: <c>"E5 . G5 . A5 G5 E5 ."</c> is one bar; a line between bars is only there for the eye.
/// </summary>
sealed class Loop(int bars, float beatsPerMinute, float swing = 0)
{
    const int EighthsInABar = 8;

    readonly float[] _left = new float[(int)(bars * 4 * 60 / beatsPerMinute * Wave.Rate)];
    readonly float[] _right = new float[(int)(bars * 4 * 60 / beatsPerMinute * Wave.Rate)];
    readonly Dictionary<(object Voice, string Note), Wave> _played = [];

    /// <summary>Has a voice play a line, from a bar counted from 0.</summary>
    /// <param name="voice">Makes the sound of a note.</param>
    /// <param name="from">The first bar.</param>
    /// <param name="volume">How loud.</param>
    /// <param name="side">-1 is left, 1 is right.</param>
    /// <param name="notes">Several at once are joined by a plus: <c>C4+E4+G4</c>.</param>
    public void Play(Func<string, Wave> voice, int from, float volume, float side, string notes)
    {
        string[] eighths = notes.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);
        if (eighths.Length % EighthsInABar != 0) throw new ArgumentException($"The line has {eighths.Length} eighths, which are no whole bars: {notes}");
        for (int i = 0; i < eighths.Length; i++)
        {
            if (eighths[i] == ".") continue;
            // Nobody plays like a machine: the beats are a little stronger, and the eighths between them a little late.
            float accent = (i % EighthsInABar) switch { 0 => 1, 4 => 0.92f, 2 or 6 => 0.85f, _ => 0.74f };
            float eighth = from * EighthsInABar + i + (i % 2 == 1 ? swing : 0), mood = MoodAt(eighth + 100 * side);
            string[] chord = eighths[i].Split('+');
            // A hand does not touch all strings at once.
            for (int j = 0; j < chord.Length; j++)
                Add(NoteOf(voice, chord[j]), eighth * 30 / beatsPerMinute + j * 0.012f + mood * 0.008f, volume * accent * (0.88f + 0.2f * mood), side);
        }
    }

    /// <summary>The finished piece, left and right in turn.</summary>
    public short[] Finish(float decibels)
    {
        const int taste = 20 * Wave.Rate; // enough to measure the loudness: a piece is as loud at the start as later
        Room.Add(_left, _right);
        var middle = Wave.Of(Math.Min(taste, _left.Length) / (float)Wave.Rate, time => (_left[(int)(time * Wave.Rate)] + _right[(int)(time * Wave.Rate)]) / 2);
        float volume = MathF.Pow(10, (decibels - Mastering.LoudnessOf(middle)) / 20);
        var both = new short[_left.Length * 2];
        for (int i = 0; i < _left.Length; i++) (both[2 * i], both[2 * i + 1]) = (Mastering.ToShort(_left[i] * volume), Mastering.ToShort(_right[i] * volume));
        return both;
    }

    /// <summary>Small differences between the notes, from 0 to 1, as no player touches them all alike. They are the same at every start.</summary>
    static float MoodAt(float place)
    {
        float value = MathF.Sin(place * 12.9898f) * 437.58f;
        return value - MathF.Floor(value);
    }

    Wave NoteOf(Func<string, Wave> voice, string note)
    {
        if (!_played.TryGetValue((voice, note), out var wave)) _played[(voice, note)] = wave = voice(note);
        return wave;
    }

    void Add(Wave note, float seconds, float volume, float side)
    {
        int start = (int)(seconds * Wave.Rate);
        float left = volume * MathF.Sqrt((1 - side) / 2), right = volume * MathF.Sqrt((1 + side) / 2);
        for (int i = 0, place = start % _left.Length; i < note.Samples.Length; i++, place++)
        {
            if (place == _left.Length) place = 0;
            _left[place] += note.Samples[i] * left;
            _right[place] += note.Samples[i] * right;
        }
    }
}
