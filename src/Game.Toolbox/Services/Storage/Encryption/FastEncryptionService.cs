using System.Buffers;
using System.Text;

namespace Services.Storage.Encryption;

/// <summary>Obfuscation, not encryption: never for anything that must stay secret. Needs a key text.</summary>
public sealed class FastEncryptionService : IEncryptionService
{
    public byte[] Encrypt(string? plainText, string? key) => string.IsNullOrEmpty(plainText) ? [] : XorBlob.Obfuscate(plainText, BytesOf(key));
    public string Decrypt(byte[]? cipherText, string? key) => cipherText is null ? "" : XorBlob.Reveal(cipherText, new byte[cipherText.Length], BytesOf(key));
    public Task<byte[]> EncryptAsync(string? plainText, string? key) => Task.FromResult(Encrypt(plainText, key));
    public Task<string> DecryptAsync(byte[]? cipherText, string? key) => Task.FromResult(Decrypt(cipherText, key));
    public bool IsDataEncrypted(byte[]? data) => XorBlob.IsMarked(data);

    static byte[] BytesOf(string? key) =>
        string.IsNullOrEmpty(key)
            ? throw new ArgumentException("Without a key the text would stand there as it is.", nameof(key))
            : Encoding.UTF8.GetBytes(key);
}

/// <summary>Obfuscation, not encryption, for many texts in a row: reads them through shared buffers. Without a key, a text stays readable.</summary>
public sealed class HighPerformanceEncryptionService : IEncryptionService
{
    public byte[] Encrypt(string? plainText, string? key) => XorBlob.Obfuscate(plainText, Encoding.UTF8.GetBytes(key ?? ""));

    public string Decrypt(byte[]? cipherText, string? key)
    {
        if (cipherText is null) return "";
        byte[] work = ArrayPool<byte>.Shared.Rent(cipherText.Length);
        try { return XorBlob.Reveal(cipherText, work, Encoding.UTF8.GetBytes(key ?? "")); }
        finally { ArrayPool<byte>.Shared.Return(work); }
    }

    public Task<byte[]> EncryptAsync(string? plainText, string? key) => Task.FromResult(Encrypt(plainText, key));
    public Task<string> DecryptAsync(byte[]? cipherText, string? key) => Task.FromResult(Decrypt(cipherText, key));
    public bool IsDataEncrypted(byte[]? data) => XorBlob.IsMarked(data);
}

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
    /// <param name="work">A buffer for the text's bytes, at least as long as the blob.</param>
    /// <param name="key">If empty, the text is read as it is.</param>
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
