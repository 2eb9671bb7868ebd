using System.Security.Cryptography;

namespace Services.Storage.Encryption;

/// <summary>AES under a key made from the key text. Damaged or foreign bytes read as an empty text where that can be told.</summary>
public sealed class AesEncryptionService : IEncryptionService
{
    readonly TextKeys _cachedKeys = new();

    public byte[] Encrypt(string? plainText, string? key) => string.IsNullOrEmpty(plainText) ? [] : AesBlob.Encrypt(plainText, KeyOf(key));

    public string Decrypt(byte[]? cipherText, string? key) =>
        cipherText is null || AesBlob.IsTooShort(cipherText) || !IsDataEncrypted(cipherText) ? "" : AesBlob.Decrypt(cipherText, KeyOf(key));

    public async Task<byte[]> EncryptAsync(string? plainText, string? key)
    {
        byte[] blob = Encrypt(plainText, key);
        await MainLoop.NextFrame();
        return blob;
    }

    public async Task<string> DecryptAsync(byte[]? cipherText, string? key)
    {
        string text = Decrypt(cipherText, key);
        await MainLoop.NextFrame();
        return text;
    }

    public bool IsDataEncrypted(byte[]? data) => AesBlob.IsMarked(data);

    byte[] KeyOf(string? text) => string.IsNullOrEmpty(text) ? throw new CryptographicException("An empty text makes no key.") : _cachedKeys[text];
}
