using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>How long frames took, and how much they allocated. The fastest of several rounds counts: other programs can only add time.</summary>
readonly record struct FrameTimes(double Median, double Slow, double Bytes)
{
    const int Rounds = 5;
    const double RoundLength = 1.2;

    public static FrameTimes Of(Action<int> frame)
    {
        var best = Round(frame);
        for (int round = 1; round < Rounds; round++)
            if (Round(frame) is var next && next.Median < best.Median) best = next;
        return best;
    }

    static FrameTimes Round(Action<int> frame)
    {
        var times = new double[10_000];
        int count = 0;
        long bytes = GC.GetTotalAllocatedBytes(precise: true);
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < RoundLength && count < times.Length; count++)
        {
            double begin = clock.Elapsed.TotalMilliseconds;
            frame(count);
            times[count] = clock.Elapsed.TotalMilliseconds - begin;
        }
        bytes = GC.GetTotalAllocatedBytes(precise: true) - bytes;
        Array.Sort(times, 0, count);
        return new(times[count / 2], times[count * 99 / 100], (double)bytes / count);
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{1000 / Median:0.0} fps, {Median:0.0} ms");
}
