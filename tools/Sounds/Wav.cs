using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Engine;

namespace Sounds;

/// <summary>A clip as a sound file of 16 bits.</summary>
static class Wav
{
    const int HeaderLength = 44;

    public static byte[] ToBytes(SoundClip clip)
    {
        var samples = MemoryMarshal.AsBytes<short>(clip.Samples);
        var file = new byte[HeaderLength + samples.Length];
        int frameLength = clip.Channels * sizeof(short);
        "RIFF"u8.CopyTo(file);
        Int(4, file.Length - 8);
        "WAVEfmt "u8.CopyTo(file.AsSpan(8));
        Int(16, 16);
        Int(20, 1 | clip.Channels << 16); // 1 stands for plain samples
        Int(24, SoundClip.Rate);
        Int(28, SoundClip.Rate * frameLength);
        Int(32, frameLength | 16 << 16);
        "data"u8.CopyTo(file.AsSpan(36));
        Int(40, samples.Length);
        samples.CopyTo(file.AsSpan(HeaderLength));
        return file;

        void Int(int at, int value) => BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(at), value);
    }
}
