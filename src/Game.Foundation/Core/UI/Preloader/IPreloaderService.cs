namespace Core.UI.Preloader;

public interface IPreloaderService;
