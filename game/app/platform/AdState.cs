namespace Lanternfall;

/// <summary>What became of a rewarded ad. Those who asked for one hear of the last four.</summary>
public enum AdState { None, Initialized, RequsetLoad, Loaded, Show, Hide, Ready, Success, Canceled, Failed, NoFill }
