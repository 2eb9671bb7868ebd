namespace Features.Feedback;

/// <summary>Asks a player who likes the game to say so in public.</summary>
public interface IAppUserReviewHandler
{
    void RequestReview();
}

/// <summary>The store's own way to ask. Whether it really shows something is its decision.</summary>
public interface IReviewManager
{
    Task<ReviewAnswer> RequestReviewFlowAsync();

    /// <param name="info">The <see cref="ReviewAnswer.Info"/> of the request's answer.</param>
    Task<ReviewAnswer> LaunchReviewFlowAsync(object? info);
}

public readonly record struct ReviewAnswer(ReviewErrorCodeEnum Error, object? Info = null);

public enum ReviewErrorCodeEnum
{
    NoError = 0,
    NotAvailable = 1,
    InternalError = 2,
}

/// <summary>For a game that doesn't come from a store, so that there is nowhere to review it.</summary>
public sealed class NoStoreReviewManager : IReviewManager
{
    public Task<ReviewAnswer> RequestReviewFlowAsync() => Task.FromResult(new ReviewAnswer());
    public Task<ReviewAnswer> LaunchReviewFlowAsync(object? info) => Task.FromResult(new ReviewAnswer());
}

public sealed class GooglePlayAppUserReviewHandler(IReviewManager reviewManager, ILogsService logsService) : IAppUserReviewHandler
{
    bool _isReviewWaitingResponse;

    public void RequestReview()
    {
        if (_isReviewWaitingResponse)
        {
            logsService.Info("Review request is already in progress");
            return;
        }
        logsService.Info("Requesting review");
        RunAsync().Forget();
    }

    async Task RunAsync()
    {
        _isReviewWaitingResponse = true;
        try
        {
            var request = await reviewManager.RequestReviewFlowAsync();
            logsService.Info($"Review request completed: {request.Error}");
            if (request.Error != ReviewErrorCodeEnum.NoError)
            {
                logsService.Error($"Error: {request.Error}");
                return;
            }
            var launch = await reviewManager.LaunchReviewFlowAsync(request.Info);
            logsService.Info($"Review launch completed: {launch.Error}");
        }
        finally { _isReviewWaitingResponse = false; }
    }
}
