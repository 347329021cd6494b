export type Device = {
  appName: string
  appVersion: string
  appBuildNumber: string
  /** On Android its API level. */
  systemVersion: string
  manufacturer: string
  /** The model code on iOS, the product's name on Android. */
  hardwareId: string
  model: string
  isTablet: boolean
  isTV: boolean
  isEmulator: boolean
  /** A notch or a dynamic island. */
  hasNotch: boolean
  /** One for each installation; may fail. */
  uniqueId(): Promise<string>
  /** In milliseconds since 1970; only Android tells it. */
  firstInstallTime(): Promise<number | null>
}
