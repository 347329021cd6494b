import {createAction, type UnknownAction} from '@reduxjs/toolkit'

type UserState = {
  userId: string | null
  /** The host's own record of the player. */
  profile: unknown
}

const initialState: UserState = {userId: null, profile: null}

export const setUserId =
  createAction<Pick<UserState, 'userId'>>('user/setUserId')
export const setProfile =
  createAction<Pick<UserState, 'profile'>>('user/setProfile')
export const resetUser = createAction('user/resetUser')

/** Written by hand: a slice would freeze the host's own record. */
export function userReducer(
  state: UserState = initialState,
  action: UnknownAction,
): UserState {
  if (setUserId.match(action)) {
    return {...state, userId: action.payload.userId}
  }
  if (setProfile.match(action)) {
    return {...state, profile: action.payload.profile}
  }
  return resetUser.match(action) ? initialState : state
}
