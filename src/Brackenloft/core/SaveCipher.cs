using System.Security.Cryptography;
using System.Text;

namespace Brackenloft;

/// <summary>
/// The form of a save file: AES-128-CBC over zero-filled blocks, as Base64 text. The keys ship with the game,
/// so this keeps a save from being edited by accident; it protects nothing.
/// </summary>
public sealed class SaveCipher(GameSettings settings)
{
    const int BlockSize = 16, KeySize = 16, Iterations = 1000;

    // Deriving the key costs more than the encryption, and it never changes.
    readonly Lazy<byte[]> key = new(() => Rfc2898DeriveBytes.Pbkdf2(
        Encoding.UTF8.GetBytes(settings.SavePassword), Encoding.UTF8.GetBytes(settings.SaveSalt), Iterations, HashAlgorithmName.SHA1, KeySize));

    readonly byte[] vector = Encoding.UTF8.GetBytes(settings.SaveVector);

    public string Encrypt(ReadOnlySpan<byte> plain)
    {
        var blocks = new byte[(plain.Length + BlockSize - 1) / BlockSize * BlockSize];
        plain.CopyTo(blocks);
        using var aes = Cipher();
        return Convert.ToBase64String(aes.EncryptCbc(blocks, vector, PaddingMode.None));
    }

    /// <exception cref="InvalidDataException">The text is no Base64 or no whole number of blocks.</exception>
    public string Decrypt(string text)
    {
        try
        {
            using var aes = Cipher();
            return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), vector, PaddingMode.None)).TrimEnd('\0');
        }
        catch (Exception fault) when (fault is FormatException or CryptographicException)
        {
            throw new InvalidDataException("not a save file: " + fault.Message, fault);
        }
    }

    Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = key.Value;
        return aes;
    }
}
