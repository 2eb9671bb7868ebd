using Content.Merge2.Screens;

namespace Content.Merge2;

/// <summary>The templates of the merge board.</summary>
public static class MergeContent
{
    public static void Register()
    {
        var catalogue = EngineHost.Current.Catalogue;
        ItemTemplates.Register(catalogue);
        FieldTemplates.Register(catalogue);
        catalogue.AddTemplate("screens", "Merge2UI", MergeScreenTemplate.Build, "merge2_ui");
    }
}
