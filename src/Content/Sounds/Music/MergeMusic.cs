using static Content.Sounds.Music.Instruments;

namespace Content.Sounds.Music;

/// <summary>
/// A music box on a window sill: F major, slow, without a beat, to leave room for thinking. The last of its three parts is the rain outside.
/// </summary>
static class MergeMusic
{
    public const int Bars = 3 * Part;
    public const float BeatsPerMinute = 84;

    const int Part = 16, Rain = 2 * Part;

    public static short[] Make(float decibels)
    {
        var loop = new Loop(Bars, BeatsPerMinute);
        for (int start = 0; start < Rain; start += Part) PlayChords(loop, start);
        PlayTune(loop);
        PlayRain(loop);
        return loop.Finish(decibels);
    }

    static void PlayChords(Loop loop, int start)
    {
        loop.Play(Pad, start, 0.075f, -0.3f, """
            F3+A3+C4 . . . . . . . | F3+A3+D4 . . . . . . . | F3+Bb3+D4 . . . . . . . | G3+C4+E4 . . . . . . .
            F3+A3+C4 . . . . . . . | F3+A3+D4 . . . . . . . | F3+Bb3+D4 . . . . . . . | G3+C4+E4 . . . . . . .
            F3+Bb3+D4 . . . . . . . | G3+C4+E4 . . . . . . . | A3+C4+F4 . . . . . . . | A3+D4+F4 . . . . . . .
            F3+Bb3+D4 . . . . . . . | G3+C4+E4 . . . . . . . | F3+A3+C4 . . . . . . . | F3+A3+C4 . . . . . . .
            """);
        loop.Play(Bass, start, 0.15f, 0, """
            F2 . . . . . C3 . | D3 . . . . . A2 . | Bb2 . . . . . F2 . | C3 . . . . . G2 .
            F2 . . . . . C3 . | D3 . . . . . A2 . | Bb2 . . . . . F2 . | C3 . . . . . E2 .
            Bb2 . . . . . F2 . | C3 . . . . . G2 . | F2 . . . . . C3 . | D3 . . . . . A2 .
            Bb2 . . . . . F2 . | C3 . . . . . G2 . | F2 . . . . . C3 . | F2 . . . . . . .
            """);
        loop.Play(Ukulele, start + 4, 0.2f, 0.4f, """
            F4 . A4 . C5 . A4 . | F4 . A4 . D5 . A4 . | F4 . Bb4 . D5 . Bb4 . | G4 . C5 . E5 . C5 .
            """);
        loop.Play(Ukulele, start + 12, 0.2f, 0.4f, """
            F4 . Bb4 . D5 . Bb4 . | G4 . C5 . E5 . C5 . | F4 . A4 . C5 . A4 . | F4 . A4 . C5 . . .
            """);
    }

    static void PlayTune(Loop loop)
    {
        loop.Play(MusicBox, 0, 0.2f, 0.15f, "A5 . . C6 . . F5 . | A5 . . . F5 . D5 . | D5 . F5 . Bb5 . A5 . | G5 . . . . . . .");
        loop.Play(MusicBox, 8, 0.2f, 0.15f, "D6 . . C6 . . Bb5 . | C6 . . . G5 . . . | A5 . . G5 . . F5 . | F5 . . . D5 . . .");
        loop.Play(MusicBox, 14, 0.12f, -0.3f, ". . . . C6 . F6 . | . . . . . . . .");

        loop.Play(MusicBox, 16, 0.2f, 0.15f, "C6 . A5 . F5 . A5 . | D6 . . A5 . . . . | Bb5 . . D6 . . F5 . | E5 . G5 . C6 . . .");
        loop.Play(MusicBox, 24, 0.2f, 0.15f, "F5 . Bb5 . D6 . . . | E6 . . D6 C6 . . . | C6 . A5 . . . F5 . | A5 . . . . . . .");
        loop.Play(MusicBox, 28, 0.12f, -0.3f, ". . . . D6 . Bb5 . | . . . . C6 . G5 . | A5 . . . . . . . | . . . . . . . .");
    }

    static void PlayRain(Loop loop)
    {
        loop.Play(Pad, Rain, 0.075f, -0.3f, """
            F3+A3+D4 . . . . . . . | E3+A3+C4 . . . . . . . | F3+Bb3+D4 . . . . . . . | F3+A3+C4 . . . . . . .
            G3+Bb3+D4 . . . . . . . | F3+A3+D4 . . . . . . . | F3+Bb3+D4 . . . . . . . | G3+C4+E4 . . . . . . .
            F3+A3+D4 . . . . . . . | E3+A3+C4 . . . . . . . | F3+Bb3+D4 . . . . . . . | F3+A3+C4 . . . . . . .
            G3+Bb3+D4 . . . . . . . | G3+C4+E4 . . . . . . . | F3+A3+C4 . . . . . . . | G3+C4+E4 . . . . . . .
            """);
        loop.Play(Bass, Rain, 0.15f, 0, """
            D3 . . . . . . . | A2 . . . . . . . | Bb2 . . . . . . . | F2 . . . . . C3 .
            G2 . . . . . . . | D3 . . . . . . . | Bb2 . . . . . . . | C3 . . . . . G2 .
            D3 . . . . . . . | A2 . . . . . . . | Bb2 . . . . . . . | F2 . . . . . C3 .
            G2 . . . . . . . | C3 . . . . . . . | F2 . . . . . C3 . | C3 . . . . . E2 .
            """);
        loop.Play(Ukulele, Rain, 0.17f, 0.4f, """
            . D4 . F4 . A4 . F4 | . C4 . E4 . A4 . E4 | . D4 . F4 . Bb4 . F4 | . C4 . F4 . A4 . F4
            . D4 . G4 . Bb4 . G4 | . D4 . F4 . A4 . F4 | . D4 . F4 . Bb4 . F4 | . E4 . G4 . C5 . G4
            """);
        loop.Play(MusicBox, Rain + 4, 0.15f, 0.15f, "Bb5 . . . D6 . . . | A5 . . . . . F5 . | D5 . . F5 Bb5 . . . | G5 . . . . . . .");
        loop.Play(MusicBox, Rain + 8, 0.18f, 0.15f, "A5 . . F5 D5 . . . | C5 . . E5 A5 . . . | F5 . D5 . Bb4 . D5 . | C5 . . . . . . .");
        loop.Play(Ukulele, Rain + 12, 0.2f, 0.4f, "G4 . Bb4 . D5 . Bb4 . | G4 . C5 . E5 . C5 . | F4 . A4 . C5 . A4 . | G4 . C5 . E5 . . .");
        loop.Play(MusicBox, Rain + 12, 0.12f, -0.3f, ". . . . G5 . Bb5 . | C6 . . . . . G5 . | A5 . . . . . . . | . . . . . . . .");
    }
}
