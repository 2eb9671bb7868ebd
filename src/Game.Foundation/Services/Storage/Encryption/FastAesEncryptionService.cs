namespace Services.Storage.Encryption;

/// <summary>As <see cref="AesEncryptionService"/>, but spreads the work over frames, and refuses bytes that are not its own.</summary>
public sealed class FastAesEncryptionService : IEncryptionService
{
    readonly TextKeys _keyCache = new();

    public byte[] Encrypt(string? plainText, string? key) => string.IsNullOrEmpty(plainText) ? [] : AesBlob.Encrypt(plainText, _keyCache[key!]);

    public string Decrypt(byte[]? cipherText, string? key)
    {
        if (cipherText is null || AesBlob.IsTooShort(cipherText)) throw new ArgumentException("Cipher text too short");
        if (!IsDataEncrypted(cipherText)) throw new ArgumentException("Data not encrypted with this service");
        return AesBlob.Decrypt(cipherText, _keyCache[key!]);
    }

    public Task<byte[]> EncryptAsync(string? plainText, string? key) =>
        string.IsNullOrEmpty(plainText) ? Task.FromResult<byte[]>([]) : AesBlob.EncryptInChunksAsync(plainText, _keyCache[key!]);

    public async Task<string> DecryptAsync(byte[]? cipherText, string? key)
    {
        if (AesBlob.IsTooShort(cipherText) || !IsDataEncrypted(cipherText)) return "";
        string text = Decrypt(cipherText, key);
        await MainLoop.NextFrame();
        return text;
    }

    public bool IsDataEncrypted(byte[]? data) => AesBlob.IsMarked(data);
}
