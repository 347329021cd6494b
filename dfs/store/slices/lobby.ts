/*
 * Holds the contests, sections and heroes of the lobby and a picture for its deposit prompt.
 * `setLobby` treats its three lists as one answer: a list that the payload lacks is removed
 * instead of keeping its old content, so readers have to cope with an absent list.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {
  ImageDescriptor,
  LobbyContest,
  LobbyHero,
  LobbySection,
} from '../records'
import {replaceFields} from './fields'

type LobbyState = {
  contests?: LobbyContest[]
  /** Only the edition with a sectioned lobby has them. */
  sections?: LobbySection[]
  heroes?: LobbyHero[]
  depositCtaImage?: ImageDescriptor | null
}

const initialState: LobbyState = {
  contests: [],
  sections: [],
  heroes: [],
  depositCtaImage: null,
}

export const lobbySlice = createSlice({
  name: 'lobby',
  initialState,
  reducers: {
    setLobby(
      state,
      {
        payload: {contests, heroes, sections},
      }: PayloadAction<Pick<LobbyState, 'contests' | 'heroes' | 'sections'>>,
    ) {
      replaceFields(state as LobbyState, {contests, heroes, sections})
    },
    setDepositCtaImage(
      state,
      {payload}: PayloadAction<{image?: ImageDescriptor}>,
    ) {
      // Without an image the field is removed, not set back to its initial null, so readers meet
      // both.
      replaceFields(state, {depositCtaImage: payload.image})
    },
  },
})

export const {setLobby, setDepositCtaImage} = lobbySlice.actions
