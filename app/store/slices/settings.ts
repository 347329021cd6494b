import type {CustomAppEvent} from '@app/constants/events'
import type {PlainRoute} from '@app/navigation/routes'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

type PromptTimes = {
  /** When it was last declined, in milliseconds since 1970. */
  lastSeen: number | null
  /** How many days it then rests. */
  lastInterval: number | null
}

type LocationPrompt = PromptTimes & {
  hasSeenLocationScreen: boolean
  hasSeenZipCodeModal: boolean
  /** Null: never asked. */
  hasAllowedLocationAccess: boolean | null | undefined
}

type NotificationPrompt = PromptTimes & {hasSeenNotificationScreen: boolean}

/** The picks that the player was last reminded of. */
type ContinuePlay = {
  /** The royale group. */
  groupId: string | null
  /** Milliseconds since 1970 as text. */
  lastSeen: string | null
}

type Settings = {
  ftue: boolean
  /** A route to open once the home screen is up. */
  redirect: {redirect: PlainRoute} | null
  /** Of the new-question notice. */
  clientSettings: {sound: boolean; vibrate: boolean}
  registrationSettings: Record<string, unknown>
  hasSeenATTRequest: boolean
  continuePlay: Partial<ContinuePlay>
  location: Partial<LocationPrompt>
  notification: Partial<NotificationPrompt>
}

/**
 * What the app remembers about this device, analytics events that go out only
 * once among it. After a sign-out, and after an update of the app, any member
 * may be missing.
 */
export type GolfSettingsState = Partial<Settings> &
  Partial<Record<CustomAppEvent, boolean>>

const initialState: GolfSettingsState = {
  ftue: true,
  redirect: null,
  clientSettings: {sound: true, vibrate: true},
  registrationSettings: {},
  hasSeenATTRequest: false,
  continuePlay: {groupId: null, lastSeen: null},
  location: {
    hasSeenLocationScreen: false,
    hasSeenZipCodeModal: false,
    hasAllowedLocationAccess: null,
    lastSeen: null,
    lastInterval: null,
  },
  notification: {
    hasSeenNotificationScreen: false,
    lastSeen: null,
    lastInterval: null,
  },
}

type Groups = Pick<Settings, 'continuePlay' | 'location' | 'notification'>

/** An action that writes one field of a group, whether the group exists or not. */
const setter =
  <Group extends keyof Groups, Field extends keyof Groups[Group], Given>(
    group: Group,
    field: Field,
    read: (given: Given) => Groups[Group][Field],
  ) =>
  (state: GolfSettingsState, {payload}: PayloadAction<Given>): void => {
    state[group] = {...state[group], [field]: read(payload)}
  }

const same = <Value>(value: Value) => value
/** Callers pass what they have: any value that isn't empty counts as yes. */
const flag = (value: unknown) => !!value

export const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setRedirect(state, {payload}: PayloadAction<Settings['redirect']>) {
      state.redirect = payload
    },
    setHasSeenATTRequest(state) {
      state.hasSeenATTRequest = true
    },
    setHasSeenEvent(
      state,
      {payload}: PayloadAction<{setting: CustomAppEvent}>,
    ) {
      state[payload.setting] = true
    },
    setHasSeenLocationScreen: setter('location', 'hasSeenLocationScreen', flag),
    setHasSeenZipCodeModal: setter('location', 'hasSeenZipCodeModal', flag),
    setHasAllowedLocationAccess: setter(
      'location',
      'hasAllowedLocationAccess',
      same<boolean | null | undefined>,
    ),
    setLocationLastSeen: setter('location', 'lastSeen', same<number>),
    setLocationInterval: setter('location', 'lastInterval', same<number>),
    setHasSeenNotificationScreen: setter(
      'notification',
      'hasSeenNotificationScreen',
      flag,
    ),
    setNotificationLastSeen: setter('notification', 'lastSeen', same<number>),
    setNotificationInterval: setter(
      'notification',
      'lastInterval',
      same<number>,
    ),
    setContinuePlayLastSeen: setter('continuePlay', 'lastSeen', same<string>),
    setContinuePlayLastSeenRoundId: setter(
      'continuePlay',
      'groupId',
      same<string>,
    ),
    reset: () => initialState,
  },
})

export const {
  setRedirect,
  setHasSeenATTRequest,
  setHasSeenEvent,
  setHasSeenLocationScreen,
  setHasSeenZipCodeModal,
  setHasAllowedLocationAccess,
  setLocationLastSeen,
  setLocationInterval,
  setHasSeenNotificationScreen,
  setNotificationLastSeen,
  setNotificationInterval,
  setContinuePlayLastSeen,
  setContinuePlayLastSeenRoundId,
  reset: resetSettings,
} = settingsSlice.actions
