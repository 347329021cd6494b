/*
 * Keeps the signed-in player's record in the store, starting from a blank player whose userId is
 * null. One action takes over a whole user record, while the others replace a single part of the
 * state and leave the rest as it was.
 */
import {TypingUtil} from '@app/domain/typing'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {GolfUser} from '@services/shared/records'

/** The signed-in player. */
export type GolfUserState = Omit<GolfUser, '_id'> & {userId: string | null}

type UserDetails = NonNullable<GolfUser['details']>

const initialState: GolfUserState = {
  userId: null,
  groupIds: [],
  profile: {
    displayName: '',
    username: '',
    email: {address: ''},
    image: {path: ''},
  },
  wallets: {credits: {currentBalance: 0}},
  events: {},
  details: {ftue: null, onboarding: {zipCode: null, coordinates: null}},
}

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    // Without a user nothing changes, so an empty payload doesn't blank the player. The fields are
    // copied by name, as `_id` becomes userId; a field added to GolfUser needs a line of its own
    // here.
    setUser(state, {payload: {user}}: PayloadAction<{user?: GolfUser}>) {
      if (!TypingUtil.isNonNullDefinedObject(user)) return
      state.userId = user._id
      state.profile = user.profile
      state.groupIds = user.groupIds
      state.wallets = user.wallets
      state.events = user.events
      // Details of the user before don't linger: a record without any leaves an empty object.
      state.details = user.details ?? {}
    },
    /** Whatever the given details lack is gone. */
    setUserDetails(state, {payload}: PayloadAction<{details: UserDetails}>) {
      state.details = payload.details
    },
    setProfilePicture(state, {payload}: PayloadAction<{path: string}>) {
      state.profile = {
        ...state.profile,
        image: {path: payload.path, status: 'visible'},
      }
    },
    /** An event that goes out only once for this player has gone out. */
    setUserDetailsAppEvent(state, {payload}: PayloadAction<{setting: string}>) {
      state.details = {...state.details, [payload.setting]: true}
    },
    setUserZipCode(
      state,
      {payload: {zipCode}}: PayloadAction<{zipCode?: string}>,
    ) {
      if (!TypingUtil.isStringWithLength(zipCode)) return
      const {details} = state
      // Both levels are spread so that the other details and the stored coordinates survive.
      // Missing details or onboarding spread to nothing, so neither has to exist first.
      state.details = {
        ...details,
        onboarding: {...details?.onboarding, zipCode},
      }
    },
  },
})

export const {
  setUser,
  setUserDetails,
  setProfilePicture,
  setUserDetailsAppEvent,
  setUserZipCode,
} = userSlice.actions
