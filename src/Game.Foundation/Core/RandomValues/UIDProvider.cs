using System.Globalization;

namespace Core.RandomValues;

/// <summary>Ids to tell things apart within a run. They must not serve as secrets: from a few of them, others can be guessed.</summary>
public interface IUIDProvider
{
    /// <summary>Never 0.</summary>
    int GetIntUID();
    string GetStringUID();
}

public sealed class UIDProvider(IRandomService randomService) : IUIDProvider
{
    public int GetIntUID()
    {
        int id;
        do id = randomService.NextIntUnsigned();
        while (id == 0);
        return id;
    }

    public string GetStringUID() => randomService.NextIntUnsigned().ToString(CultureInfo.InvariantCulture);
}
