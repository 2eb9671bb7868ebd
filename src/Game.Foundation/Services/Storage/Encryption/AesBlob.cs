using System.Security.Cryptography;
using System.Text;

namespace Services.Storage.Encryption;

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

    /// <summary>Throws when the bytes are damaged or the key is another one.</summary>
    public static string Decrypt(byte[] blob, byte[] key)
    {
        using var aes = Create(key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(blob.AsSpan(HeadBytes), blob.AsSpan(MarkerBytes, BlockBytes)));
    }

    /// <summary>The same bytes, made one block a frame.</summary>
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
