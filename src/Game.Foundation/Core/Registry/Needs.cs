using System.Runtime.CompilerServices;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Database.PooledTemplates;

namespace Core.Registry;

/// <summary>What a feature asks the registry for.</summary>
public static class Needs
{
    /// <summary>If nobody has bound it, the error says who needs it. For what may be missing, use <see cref="IRegs.Resolve{T}"/>.</summary>
    public static T Need<T>(this IRegs regs, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        regs.Resolve<T>() ?? throw new InvalidOperationException(
            $"{Path.GetFileName(file)}:{line} needs {typeof(T).Name}, and nothing has bound it yet");

    /// <summary>The configuration under that key, which follows its updates.</summary>
    public static KeyedConfigProxy<T> Config<T>(
        this IRegs regs, string key, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        new(key, regs.Need<IProjectConfigService>(file, line));

    /// <summary>The configuration under that key's name.</summary>
    public static KeyedConfigProxy<T> Config<T>(this IRegs regs, Enum key, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        regs.Config<T>(key.ToString(), file, line);

    /// <summary>Instances of the templates that have all these labels.</summary>
    public static ContentCatalogTemplatesPool TemplatesPool(this IRegs regs, ILogsService logsService, params string[] labels) =>
        new(new(labels), regs.Need<IDatabaseService>(), logsService);
}
