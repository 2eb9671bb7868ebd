using System.Security.Cryptography;
using System.Text;

namespace Services.Storage.Encryption;

public interface IEncryptionService
{
    byte[] Encrypt(string? plainText, string? key);
    string Decrypt(byte[]? cipherText, string? key);
    Task<byte[]> EncryptAsync(string? plainText, string? key);
    Task<string> DecryptAsync(byte[]? cipherText, string? key);
    bool IsDataEncrypted(byte[]? data);
}

/// <summary>AES with a key derived from the key text. Bytes that it can recognise as foreign or damaged are read as an empty text.</summary>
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

/// <summary>Encrypts saved files with the key that all builds share. The key texts that are passed to it are ignored.</summary>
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

/// <summary>As <see cref="AesEncryptionService"/>, but <see cref="EncryptAsync"/> takes many frames, and <see cref="Decrypt"/> refuses foreign bytes.</summary>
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

/// <summary>The form of an encrypted file: four marker bytes, a random vector, then the text in AES-256-CBC. No text gives no bytes.</summary>
static class AesBlob
{
    const int BlockBytes = 16, MarkerBytes = 4, HeadBytes = MarkerBytes + BlockBytes;

    static ReadOnlySpan<byte> Marker => [0xDE, 0xAD, 0xBE, 0xEF];

    public static bool IsMarked(byte[]? data) => data.AsSpan().StartsWith(Marker);
    public static bool IsTooShort(byte[]? data) => data is null || data.Length < HeadBytes;

    public static byte[] Encrypt(string? plainText, byte[] key)
    {
        if (string.IsNullOrEmpty(plainText)) return [];
        using var aes = Create(key);
        byte[] text = Encoding.UTF8.GetBytes(plainText), blob = new byte[HeadBytes + aes.GetCiphertextLengthCbc(text.Length)];
        Marker.CopyTo(blob);
        aes.IV.CopyTo(blob, MarkerBytes);
        aes.EncryptCbc(text, aes.IV, blob.AsSpan(HeadBytes));
        return blob;
    }

    /// <summary>Damaged bytes or another key give an error, or nonsense.</summary>
    public static string Decrypt(byte[] blob, byte[] key)
    {
        using var aes = Create(key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(blob.AsSpan(HeadBytes), blob.AsSpan(MarkerBytes, BlockBytes)));
    }

    /// <summary>As <see cref="Encrypt"/>, but only one block a frame.</summary>
    public static async Task<byte[]> EncryptInChunksAsync(string? plainText, byte[] key)
    {
        if (string.IsNullOrEmpty(plainText)) return [];
        using var aes = Create(key);
        using var encryptor = aes.CreateEncryptor();
        byte[] text = Encoding.UTF8.GetBytes(plainText), block = new byte[BlockBytes];
        var blob = new List<byte>(HeadBytes + aes.GetCiphertextLengthCbc(text.Length));
        blob.AddRange(Marker);
        blob.AddRange(aes.IV);
        int offset = 0;
        for (; text.Length - offset >= BlockBytes; offset += BlockBytes)
        {
            blob.AddRange(block.AsSpan(0, encryptor.TransformBlock(text, offset, BlockBytes, block, 0)));
            await MainLoop.NextFrame();
        }
        blob.AddRange(encryptor.TransformFinalBlock(text, offset, text.Length - offset));
        return [.. blob];
    }

    static Aes Create(byte[] key)
    {
        var aes = Aes.Create();
        (aes.Mode, aes.Padding, aes.Key) = (CipherMode.CBC, PaddingMode.PKCS7, key);
        return aes;
    }
}

/// <summary>AES keys made from key texts. Making one takes time, so each is made once.</summary>
sealed class TextKeys
{
    const int Iterations = 10000, KeyBytes = 32;

    readonly Dictionary<string, byte[]> _keys = [];

    public byte[] this[string text]
    {
        get
        {
            if (!_keys.TryGetValue(text, out byte[]? key))
                _keys[text] = key = Rfc2898DeriveBytes.Pbkdf2(text, Encoding.UTF8.GetBytes(SaveKeys.TextSalt), Iterations, HashAlgorithmName.SHA1, KeyBytes);
            return key;
        }
    }
}
