/*
 * Passes attribution calls to the recorder and hears from it about installs, app openings and deep
 * links. What the app tells goes through `record` under one vendor name; what it listens for comes
 * through `onFired`, under an event name for each kind.
 */
import {onFired, record} from '@platform/recorder'

export type InstallData = {
  data: {
    /**
     * Can come as text, and the text "false" is truthy, so a plain truth test isn't enough.
     */
    is_first_launch?: boolean | string
    af_status?: string
    media_source?: string
    campaign?: string
  }
}

export type AttributionLink = {
  status: string
  data: {media_source?: string; af_channel?: string; campaign?: string}
}

export type AppsFlyerOptions = {
  devKey: string
  appId: string
  isDebug: boolean
  /** How long it waits for the player's answer to the tracking question. */
  trackingWaitSeconds: number
  listensForInstalls: boolean
  listensForLinks: boolean
}

const VENDOR = 'appsFlyer'

/** Tells which campaign brought a player, and hears what the player does. */
export const appsFlyer = {
  // The key is taken out here, so that only the other options are recorded.
  async start({devKey: _, ...options}: AppsFlyerOptions): Promise<void> {
    record(VENDOR, 'start', options)
  },
  onInstallConversionData: (
    handler: (install: InstallData) => void,
  ): (() => void) => onFired('appsFlyer.install', handler),
  onAppOpenAttribution: (handler: (data: unknown) => void): (() => void) =>
    onFired('appsFlyer.attribution', handler),
  onDeepLink: (handler: (link: AttributionLink) => void): (() => void) =>
    onFired('appsFlyer.deepLink', handler),
  // Not async, unlike `start` and `logEvent`: a failure is thrown straight at the caller.
  setCustomerUserId(id: string): void {
    record(VENDOR, 'setCustomerUserId', {id})
  },
  async logEvent(name: string, values: Record<string, unknown>): Promise<void> {
    record(VENDOR, 'logEvent', {name, values})
  },
}
