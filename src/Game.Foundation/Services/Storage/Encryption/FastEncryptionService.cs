using System.Text;

namespace Services.Storage.Encryption;

/// <summary>Obfuscation, no encryption: never for anything that must stay secret. Needs a key text.</summary>
public sealed class FastEncryptionService : IEncryptionService
{
    public byte[] Encrypt(string? plainText, string? key) => string.IsNullOrEmpty(plainText) ? [] : XorBlob.Obfuscate(plainText, BytesOf(key));
    public string Decrypt(byte[]? cipherText, string? key) => cipherText is null ? "" : XorBlob.Reveal(cipherText, new byte[cipherText.Length], BytesOf(key));
    public Task<byte[]> EncryptAsync(string? plainText, string? key) => Task.FromResult(Encrypt(plainText, key));
    public Task<string> DecryptAsync(byte[]? cipherText, string? key) => Task.FromResult(Decrypt(cipherText, key));
    public bool IsDataEncrypted(byte[]? data) => XorBlob.IsMarked(data);

    static byte[] BytesOf(string? key) =>
        string.IsNullOrEmpty(key) ? throw new ArgumentException("Without a key the text would stand there as it is.", nameof(key)) : Encoding.UTF8.GetBytes(key);
}
