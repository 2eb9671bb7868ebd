namespace Services.Storage.Encryption;

public interface IEncryptionKeyService
{
    string GetEncryptionKey();
}
