using System.Buffers;
using System.Text;

namespace Services.Storage.Encryption;

/// <summary>Obfuscation, no encryption, for many texts in a row: reads them through shared buffers. Without a key text the text stays as it is.</summary>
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
