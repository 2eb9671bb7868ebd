namespace Services.Storage.Encryption;

/// <summary>Encrypts saved files with the key that all builds share. The key texts of its operations change nothing.</summary>
public sealed class PreDerivedKeyAesEncryptionService : IEncryptionService
{
    public byte[] Encrypt(string? plainText, string? key) => AesBlob.Encrypt(plainText, SaveKeys.Key);

    public string Decrypt(byte[]? cipherText, string? key) =>
        cipherText is null || AesBlob.IsTooShort(cipherText) || !IsDataEncrypted(cipherText) ? "" : AesBlob.Decrypt(cipherText, SaveKeys.Key);

    public Task<byte[]> EncryptAsync(string? plainText, string? key) => Task.Run(() => Encrypt(plainText, key));
    public Task<string> DecryptAsync(byte[]? cipherText, string? key) => Task.Run(() => Decrypt(cipherText, key));
    public Task<byte[]> EncryptInChunksAsync(string? plainText) => AesBlob.EncryptInChunksAsync(plainText, SaveKeys.Key);
    public bool IsDataEncrypted(byte[]? data) => AesBlob.IsMarked(data);
}
