using System.Security.Cryptography;

namespace Services.Storage.Encryption;

/// <summary>One key text for the whole process, made from the password of this game.</summary>
public sealed class ConstantEncryptionKeyService : IEncryptionKeyService
{
    const int Iterations = 10000, KeyBytes = 32;

    static readonly string EncryptionKey = Convert.ToBase64String(
        Rfc2898DeriveBytes.Pbkdf2(SaveKeys.Password, SaveKeys.PasswordSalt, Iterations, HashAlgorithmName.SHA1, KeyBytes));

    public string GetEncryptionKey() => EncryptionKey;
}
