namespace Engine;

public interface ILinks
{
    /// <summary>Opens an address in the browser. Only http and https are opened; the answer says whether it was handed on.</summary>
    bool Open(string address);
}
