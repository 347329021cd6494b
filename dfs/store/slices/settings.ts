/*
 * Tracks which prompts and introductions were shown and which milestones were reached, next to a
 * few device options. Fields that tell when something happened are written through `marksMoment`,
 * whose actions take no argument; the others get a given value or true. The two resets differ in
 * reach: `resetSettings` restores all but the environment, while the full reset clears six fields
 * and leaves the rest.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {resetAllStateAction} from '../resetAllState'
import {atThisMoment} from './dateText'
import {replaceFields} from './fields'

/**
 * What this device remembers between runs. Moments are date texts. A copy
 * saved by an earlier version may lack any field.
 */
type DeviceSettings = {
  referralLink?: string | null
  savedXpointLocation?: boolean
  askedNotifications?: string | null
  askedDeposit?: string | null
  shownWelcomeModal?: string | null
  askedAppReview?: string | null
  /** Null until the lobby tells. */
  hasDeposited?: boolean | null
  hasPlayed?: string | null
  hasRequestedWithdrawal?: string | null
  /** As `hasPlayed`, whoever was signed in. */
  hasPlayedPersisted?: string | null
  lastEnvironment?: string
  showAdminFeatures?: boolean
  shownWheelsFtue?: boolean
  shownSquadFtue?: boolean
  shownMultiLineFtue?: string | null
}

const initialState: DeviceSettings = {
  referralLink: null,
  savedXpointLocation: false,
  askedNotifications: null,
  askedDeposit: null,
  shownWelcomeModal: null,
  askedAppReview: null,
  hasDeposited: null,
  hasPlayed: null,
  hasRequestedWithdrawal: null,
  hasPlayedPersisted: null,
  lastEnvironment: 'production',
  showAdminFeatures: false,
  shownWheelsFtue: false,
  shownSquadFtue: false,
  shownMultiLineFtue: null,
}

/**
 * Collects the names of the fields that can hold any string, so that `marksMoment` refuses a
 * boolean field at compile time. For `hasPlayed`, `string extends string | null` holds and the
 * name stays; for `hasDeposited` the test fails and gives `never`, which drops out of the union.
 * The `-?` keeps undefined out of the result.
 */
type MomentField = {
  [Field in keyof DeviceSettings]-?: string extends DeviceSettings[Field]
    ? Field
    : never
}[keyof DeviceSettings]

/** An action without payload that notes when it was dispatched. */
const marksMoment = (...fields: MomentField[]) => ({
  prepare: atThisMoment,
  // One payload serves all named fields, so `setHasPlayed` writes the identical text to
  // `hasPlayed` and `hasPlayedPersisted`.
  reducer(state: DeviceSettings, {payload}: PayloadAction<string>) {
    for (const field of fields) state[field] = payload
  },
})

export const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setReferralLink(state, {payload}: PayloadAction<{url?: string | null}>) {
      // Null is stored as it is, while a payload without `url` removes the field.
      replaceFields(state, {referralLink: payload.url})
    },
    // Can only turn the flag on; turning it off is left to the two resets.
    setSavedXpointLocation(state) {
      state.savedXpointLocation = true
    },
    setAskedNotifications: marksMoment('askedNotifications'),
    setAskedDeposit: marksMoment('askedDeposit'),
    setLastEnvironment(
      state,
      {payload}: PayloadAction<{environment?: string}>,
    ) {
      replaceFields(state, {lastEnvironment: payload.environment})
    },
    setHasDeposited(
      state,
      {payload}: PayloadAction<{hasDeposited?: boolean | null}>,
    ) {
      replaceFields(state, {hasDeposited: payload.hasDeposited})
    },
    setHasRequestedWithdrawal: marksMoment('hasRequestedWithdrawal'),
    setAskedAppReview: marksMoment('askedAppReview'),
    setHasPlayed: marksMoment('hasPlayed', 'hasPlayedPersisted'),
    setShownWelcomeModal: marksMoment('shownWelcomeModal'),
    setShowAdminFeatures(
      state,
      {payload}: PayloadAction<{showAdminFeatures?: boolean}>,
    ) {
      replaceFields(state, {showAdminFeatures: payload.showAdminFeatures})
    },
    // Stays true through a full reset, so the flag outlasts a change of player; `resetSettings`
    // sets it back to false.
    setShownWheelsFtue(state) {
      state.shownWheelsFtue = true
    },
    setShownSquadFtue(state) {
      state.shownSquadFtue = true
    },
    setShownMultilineFtue: marksMoment('shownMultiLineFtue'),
    // Carries the present environment over, so `qa1` stays `qa1`, and falls back to `production`
    // if the field is absent. Unlike the full reset, this also clears `hasPlayedPersisted` and the
    // introductions already shown.
    resetSettings: ({lastEnvironment = initialState.lastEnvironment}) => ({
      ...initialState,
      lastEnvironment,
    }),
  },
  extraReducers: builder => {
    // What belongs to the player goes, what belongs to the device stays.
    builder.addCase(resetAllStateAction, state => {
      // Set one by one instead of returning the initial state, because a field that isn't named
      // here survives. A new field that belongs to the player therefore has to be added to this
      // list.
      state.referralLink = null
      state.savedXpointLocation = false
      // Null rather than false: for the next player the answer isn't known yet.
      state.hasDeposited = null
      state.askedDeposit = null
      // `hasPlayedPersisted` is left out on purpose of its meaning: it keeps its moment while this
      // one becomes null.
      state.hasPlayed = null
      state.showAdminFeatures = false
    })
  },
})

export const {
  setReferralLink,
  setSavedXpointLocation,
  setAskedNotifications,
  setAskedDeposit,
  setLastEnvironment,
  setHasDeposited,
  setHasRequestedWithdrawal,
  setAskedAppReview,
  setHasPlayed,
  setShownWelcomeModal,
  setShowAdminFeatures,
  setShownWheelsFtue,
  setShownSquadFtue,
  setShownMultilineFtue,
  resetSettings,
} = settingsSlice.actions
