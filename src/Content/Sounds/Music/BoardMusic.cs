using static Content.Sounds.Music.Instruments;

namespace Content.Sounds.Music;

/// <summary>
/// An afternoon at the table: C major, a light swing. The tune plays for four bars and rests for four, in which the strings answer. Then the same
/// chords carry another tune. The last part is quiet, like an open window: A minor, hardly any beat. It makes the repetition less obvious.
/// </summary>
static class BoardMusic
{
    public const int Bars = 3 * Part;
    public const float BeatsPerMinute = 96;

    const int Part = 16, Window = 2 * Part;

    public static short[] Make(float decibels)
    {
        var loop = new Loop(Bars, BeatsPerMinute, swing: 0.18f);
        for (int start = 0; start < Window; start += Part)
        {
            PlayChords(loop, start);
            PlayTime(loop, start);
        }
        PlayTune(loop);
        PlayWindow(loop);
        return loop.Finish(decibels);
    }

    static void PlayChords(Loop loop, int start)
    {
        loop.Play(Ukulele, start, 0.17f, -0.45f, """
            . . G3+C4+E4 . . C4+E4 G3+C4+E4 . | . . A3+C4+E4 . . C4+E4 A3+C4+E4 . | . . A3+C4+F4 . . C4+F4 A3+C4+F4 . | . . G3+B3+D4 . . B3+D4 G3+B3+D4 .
            . . G3+C4+E4 . . C4+E4 G3+C4+E4 . | . . A3+C4+E4 . . C4+E4 A3+C4+E4 . | . . A3+C4+F4 . . C4+F4 A3+C4+F4 . | . . G3+B3+D4 . . B3+D4 G3+B3+D4 G4
            . . A3+C4+F4 . . C4+F4 A3+C4+F4 . | . . G3+B3+D4 . . B3+D4 G3+B3+D4 . | . . G3+B3+E4 . . B3+E4 G3+B3+E4 . | . . A3+C4+E4 . . C4+E4 A3+C4+E4 .
            . . A3+C4+F4 . . C4+F4 A3+C4+F4 . | . . G3+B3+D4 . . B3+D4 G3+B3+D4 . | . . G3+C4+E4 . . C4+E4 G3+C4+E4 . | . . G3+C4+E4 . G3 . C4+E4 .
            """);
        loop.Play(Bass, start, 0.28f, 0, """
            C3 . . . G2 . . . | A2 . . . E2 . . . | F2 . . . C3 . . . | G2 . . . D3 . B2 .
            C3 . . . G2 . . . | A2 . . . E3 . . . | F2 . . . C3 . . . | G2 . . . G2 A2 B2 .
            F2 . . . C3 . . . | G2 . . . D3 . . . | E2 . . . B2 . . . | A2 . . . E2 . G2 .
            F2 . . . C3 . . . | G2 . . . D3 . . . | C3 . . . G2 . . . | C3 . . . G2 . B2 .
            """);
    }

    static void PlayTime(Loop loop, int start)
    {
        for (int bar = start; bar < start + Part; bar++)
        {
            loop.Play(Foot, bar, 0.3f, 0, "x . . . x . . .");
            loop.Play(Brush, bar, 0.3f, 0.3f, bar % 4 == 3 ? ". t s t . t s s" : ". t s . . t s .");
        }
    }

    static void PlayTune(Loop loop)
    {
        loop.Play(Marimba, 0, 0.3f, 0.25f, "E5 . G5 . A5 G5 E5 . | C5 . E5 . D5 C5 A4 . | C5 . . A4 C5 D5 F5 . | D5 . . B4 D5 . . .");
        loop.Play(Ukulele, 6, 0.38f, 0.5f, ". . . . A4 C5 F5 . | D5 . B4 . G4 . . .");
        loop.Play(Marimba, 8, 0.3f, 0.25f, "A5 . G5 . F5 . C5 . | B4 . D5 . G5 . D5 . | E5 . G5 E5 . B4 . . | C5 . . E5 A4 . . .");
        loop.Play(Ukulele, 14, 0.38f, 0.5f, "E4 G4 C5 . E5 . . . | . . D5 . C5 . . .");

        loop.Play(Marimba, 16, 0.3f, 0.25f, "G5 . . E5 . G5 C6 . | A5 . . E5 . . C5 . | A4 . C5 . F5 . A5 . | G5 . . D5 . . . .");
        loop.Play(Ukulele, 20, 0.38f, 0.5f, ". . . . E5 . G5 . | E5 . C5 . . . . . | . . . . F5 . A5 . | G5 . D5 . B4 . . .");
        loop.Play(Marimba, 24, 0.3f, 0.25f, "C6 . A5 . F5 . A5 . | B5 . G5 . D5 . G5 . | G5 . E5 . B4 . E5 . | A4 . C5 E5 . . . .");
        loop.Play(MusicBox, 28, 0.14f, -0.2f, "A5 . . . C6 . . . | B5 . . . G5 . . . | E5 . G5 . C6 . . . | . . . . . . . .");
    }

    static void PlayWindow(Loop loop)
    {
        loop.Play(Ukulele, Window, 0.24f, -0.4f, """
            A3 . E4 C4 . E4 C4 . | G3 . E4 B3 . E4 B3 . | A3 . F4 C4 . F4 C4 . | G3 . E4 C4 . E4 C4 .
            A3 . F4 D4 . F4 D4 . | A3 . E4 C4 . E4 C4 . | A3 . F4 C4 . F4 C4 . | G3 . D4 B3 . D4 B3 .
            A3 . E4 C4 . E4 C4 . | G3 . E4 B3 . E4 B3 . | A3 . F4 C4 . F4 C4 . | G3 . E4 C4 . E4 C4 .
            A3 . F4 C4 . F4 C4 . | G3 . D4 B3 . D4 B3 . | G3 . E4 C4 . E4 C4 . | G3 . D4 B3 . D4 G4 .
            """);
        loop.Play(Bass, Window, 0.22f, 0, """
            A2 . . . . . E3 . | E2 . . . . . B2 . | F2 . . . . . C3 . | C3 . . . . . G2 .
            D3 . . . . . A2 . | A2 . . . . . E3 . | F2 . . . . . C3 . | G2 . . . . . D3 .
            A2 . . . . . E3 . | E2 . . . . . B2 . | F2 . . . . . C3 . | C3 . . . . . G2 .
            F2 . . . C3 . . . | G2 . . . D3 . . . | C3 . . . G2 . . . | G2 . . . G2 A2 B2 .
            """);
        for (int bar = Window; bar < Bars; bar++) loop.Play(Brush, bar, 0.14f, 0.3f, bar < Bars - 4 ? ". . s . . . s ." : ". t s . . t s .");

        loop.Play(MusicBox, Window, 0.17f, 0.2f, "A4 . . C5 E5 . . . | D5 . . B4 G4 . . . | C5 . . A4 F4 . A4 . | G4 . . . . . . .");
        loop.Play(Marimba, Window + 6, 0.22f, 0.25f, ". . . . C5 . A4 . | B4 . . . . . . .");
        loop.Play(MusicBox, Window + 8, 0.17f, 0.2f, "E5 . . C5 A5 . . . | G5 . . E5 B4 . . . | A5 . . F5 C5 . F5 . | E5 . . . . . . .");
        loop.Play(Marimba, Window + 12, 0.26f, 0.25f, "A4 C5 F5 . A5 . F5 . | B4 D5 G5 . B5 . G5 . | C6 . . . G5 . E5 . | D5 . . . . . . .");
    }
}
