using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A clip as a sound file: one channel, 16 bits.</summary>
public static class Wav
{
    const int HeaderLength = 44;

    public static short[] ToShorts(SoundClip clip)
    {
        var shorts = new short[clip.Samples.Length];
        for (int i = 0; i < shorts.Length; i++) shorts[i] = (short)(Math.Clamp(clip.Samples[i], -1, 1) * short.MaxValue);
        return shorts;
    }

    public static byte[] ToBytes(SoundClip clip)
    {
        var samples = MemoryMarshal.AsBytes<short>(ToShorts(clip));
        var file = new byte[HeaderLength + samples.Length];
        "RIFF"u8.CopyTo(file);
        Int(4, file.Length - 8);
        "WAVEfmt "u8.CopyTo(file.AsSpan(8));
        Int(16, 16);
        Int(20, 1 | 1 << 16); // plain samples, one channel
        Int(24, clip.SampleRate);
        Int(28, clip.SampleRate * 2);
        Int(32, 2 | 16 << 16);
        "data"u8.CopyTo(file.AsSpan(36));
        Int(40, samples.Length);
        samples.CopyTo(file.AsSpan(HeaderLength));
        return file;

        void Int(int at, int value) => BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(at), value);
    }
}
