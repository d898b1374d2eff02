/**
 * Tells callers how a check or an update ended: zero for success, negative for each obstacle.
 */
export enum HotUpdateCode {
  Succeed = 0,
  PlatformNotSupported = -1000,
  NotInitialized = -1001,
  LatestVersion = -1002,
  Updating = -1003,
  LoadManifestFailed = -1004,
  ParseManifestFailed = -1005,
  LoadVersionFailed = -1006,
  ParseVersionFailed = -1007,
  UpdateFailed = -1008,
  UpdateError = -1009,
  DecompressError = -1010,
}
