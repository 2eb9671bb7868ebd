using System.Globalization;
using System.Text;

namespace Core.Input;

/// <summary>The input records as text for the log, a line for each value.</summary>
sealed class InputText(string start = "")
{
    readonly StringBuilder _text = new(start);

    public InputText Line(string name, object? value)
    {
        _text.Append(CultureInfo.InvariantCulture, $"{name} = {value}").Append('\n');
        return this;
    }

    public InputText Folded(string name, bool[] values)
    {
        _text.Append(name).Append(" = ");
        foreach (bool value in values) _text.Append(',').Append(value);
        _text.Append('\n');
        return this;
    }

    public InputText Sequence<T>(string name, IEnumerable<T>? values)
    {
        _text.Append(name).Append(" = ");
        foreach (var value in values ?? []) _text.Append(value).Append("  |  ");
        _text.Append('\n');
        return this;
    }

    public override string ToString() => _text.ToString();
}
