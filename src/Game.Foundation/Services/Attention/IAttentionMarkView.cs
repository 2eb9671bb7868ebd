namespace Services.Attention;

public interface IAttentionMarkView
{
    void SetAttentionVisible(bool isVisible);
    void SetActionsCount(int actionsCount);
}
