using System.Text;

namespace Services.Storage.Encryption;

/// <summary>Four marker bytes, then each byte of the text mixed with one of the key. This hides a text from a glance, not from a reader.</summary>
static class XorBlob
{
    const int MarkerBytes = 4;

    static ReadOnlySpan<byte> Marker => [0xFA, 0xE5, 0xC7, 0xB9];

    public static bool IsMarked(byte[]? data) => data.AsSpan().StartsWith(Marker);

    public static byte[] Obfuscate(string? plainText, ReadOnlySpan<byte> key)
    {
        if (string.IsNullOrEmpty(plainText)) return [];
        byte[] blob = new byte[MarkerBytes + Encoding.UTF8.GetByteCount(plainText)];
        Marker.CopyTo(blob);
        Encoding.UTF8.GetBytes(plainText, blob.AsSpan(MarkerBytes));
        Mix(blob.AsSpan(MarkerBytes), key);
        return blob;
    }

    /// <param name="data">A whole blob; the marker is not looked at.</param>
    /// <param name="work">Takes the text's bytes; as long as the blob at least.</param>
    /// <param name="key">Without one, the text stands there as it is.</param>
    public static string Reveal(byte[]? data, Span<byte> work, ReadOnlySpan<byte> key)
    {
        if (data is null || data.Length <= MarkerBytes) return "";
        var text = work[..(data.Length - MarkerBytes)];
        data.AsSpan(MarkerBytes).CopyTo(text);
        Mix(text, key);
        return Encoding.UTF8.GetString(text);
    }

    static void Mix(Span<byte> text, ReadOnlySpan<byte> key)
    {
        if (key.IsEmpty) return;
        for (int i = 0; i < text.Length; i++) text[i] ^= key[i % key.Length];
    }
}
