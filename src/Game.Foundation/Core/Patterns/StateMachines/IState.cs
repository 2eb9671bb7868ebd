namespace Core.Patterns.StateMachines;

public interface IState : IDisposable
{
    Task EnterStateAcync(StateChangeArgs? args);

    /// <summary>The change goes on when the state calls back.</summary>
    void ExitState(StateChangeArgs? args, Action onExitComplete);

    void Update(TimeInfo timeInfo);
    void LateUpdate();
    void FixedUpdate();
    void TriggerEnter(BoxCollider collider);
    void TriggerStay(BoxCollider collider);
}
