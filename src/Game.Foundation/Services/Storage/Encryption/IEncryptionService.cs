namespace Services.Storage.Encryption;

public interface IEncryptionService
{
    byte[] Encrypt(string? plainText, string? key);
    string Decrypt(byte[]? cipherText, string? key);
    Task<byte[]> EncryptAsync(string? plainText, string? key);
    Task<string> DecryptAsync(byte[]? cipherText, string? key);
    bool IsDataEncrypted(byte[]? data);
}
