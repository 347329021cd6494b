/*
 * Remembers the group name and id of an invite until it is reset.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

/** Into a league; opened while nobody was signed in. */
export type GolfInviteState = {
  groupName: string | null
  inviteId: string | null
}

const initialState: GolfInviteState = {groupName: null, inviteId: null}

export const inviteSlice = createSlice({
  name: 'invite',
  initialState,
  reducers: {
    // A field left out of the payload keeps its value; one given as null or undefined overwrites
    // it.
    setInvite: (
      state: GolfInviteState,
      {payload}: PayloadAction<Partial<GolfInviteState>>,
    ) => ({...state, ...payload}),
    reset: () => initialState,
  },
})

export const {setInvite, reset: resetInvite} = inviteSlice.actions
