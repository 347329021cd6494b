import {settings} from '@platform/settings'
import {createAction, type UnknownAction} from '@reduxjs/toolkit'

/** The game's own section of the host's configuration. */
export type GameConfig = {
  groupId?: string
  urls?: {
    /** The REST back-end, for new tokens. */
    api?: string
    clientBackend?: string
    contestSSEUrl?: string
    deepLink?: string
    preWaitingRoomVideo?: string
  }
  colorScheme?: {light: object; dark: object}
  /** Seconds left at which the clock turns red and beats. */
  sequenceAnimationStart?: number
  /** In milliseconds. */
  timerSoundDelay?: number
}

export type RemoteConfig = {
  defaults?: {
    progressiveElimination?: GameConfig
    [other: string]: unknown
  }
} | null

type ConfigState = {config: RemoteConfig}

const initialState: ConfigState = {
  config: {
    defaults: {progressiveElimination: {urls: {api: settings.backendUrl}}},
  },
}

export const setConfig = createAction<ConfigState>('config/setConfig')
export const resetConfig = createAction('config/resetConfig')

/** Written by hand: a slice would freeze the host's own document. */
export function configReducer(
  state: ConfigState = initialState,
  action: UnknownAction,
): ConfigState {
  if (setConfig.match(action)) return {config: action.payload.config}
  return resetConfig.match(action) ? initialState : state
}
