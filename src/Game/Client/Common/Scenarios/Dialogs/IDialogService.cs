namespace Client.Common.Scenarios.Dialogs;

public interface IDialogService : IService;
