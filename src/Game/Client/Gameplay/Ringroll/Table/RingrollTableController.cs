using System.Numerics;
using Services.Configuration;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Table;

/// <summary>What the board stands on.</summary>
/// <param name="parent">Holds the table, and is switched with it: a table that arrives late stays hidden.</param>
public sealed class RingrollTableController(ITemplatesPool templates, IConfigProxy<RingrollConfig> config, Transform parent) : IRingrollTableController
{
    public async Task InitAsync()
    {
        string name = config.Config.TableViewName;
        var table = await templates.GetInstanceAsync(name) ?? throw new InvalidOperationException($"There is no table \"{name}\".");
        table.Transform.SetParent(parent, keepWorldPlacement: true);
        table.Transform.LocalPosition = Vector3.Zero;
    }

    public void SetVisible(bool isVisible)
    {
        if (parent.Exists()) parent.SceneObject.SetActive(isVisible);
    }
}
