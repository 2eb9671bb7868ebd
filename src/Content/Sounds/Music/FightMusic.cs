using static Content.Sounds.Music.Instruments;

namespace Content.Sounds.Music;

/// <summary>Music to be brave to: A minor, quick, with a strong beat.</summary>
static class FightMusic
{
    public const int Bars = 8;
    public const float BeatsPerMinute = 132;

    public static short[] Make(float decibels)
    {
        var loop = new Loop(Bars, BeatsPerMinute);
        for (int bar = 0; bar < Bars; bar++)
        {
            loop.Play(Foot, bar, 0.5f, 0, "x . x . x . x x");
            loop.Play(Brush, bar, 0.35f, 0.3f, "t t s t t t s t");
        }
        loop.Play(Bass, 0, 0.3f, 0, """
            A2 . A2 A2 . A2 G2 . | F2 . F2 F2 . F2 E2 . | G2 . G2 G2 . G2 D3 . | A2 . A2 A2 . E2 G2 .
            A2 . A2 A2 . A2 G2 . | F2 . F2 F2 . F2 E2 . | G2 . G2 G2 . G2 D3 . | E2 . E2 E2 . E2 G2 .
            """);
        loop.Play(Marimba, 0, 0.35f, 0.2f, """
            A4 C5 E5 . D5 C5 . E5 | C5 . A4 . F4 A4 C5 . | D5 . B4 D5 . G5 D5 . | E5 . . C5 A4 . . .
            A5 . E5 . G5 E5 . C5 | A4 C5 F5 . E5 . C5 . | B4 D5 G5 . D5 . B4 . | E5 . B4 . E5 . . .
            """);
        return loop.Finish(decibels);
    }
}
