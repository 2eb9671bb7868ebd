namespace Core.Cameras;

public enum CameraRole
{
    None = 0,
    Main = 1,
    input = 2,
}

public static class CameraEvents
{
    public sealed record EvSyncCameraMain(Camera CameraInst);

    public sealed class EvFocusCameraAt(IReadOnlyList<SceneObject> selectedObjects) : GameEvent
    {
        public IReadOnlyList<SceneObject> SelectedObjects { get; } = selectedObjects;
    }

    public sealed class EvCameraFollowLock(IReadOnlyList<SceneObject> selectedObjects) : GameEvent
    {
        public IReadOnlyList<SceneObject> SelectedObjects { get; } = selectedObjects;
    }
}
