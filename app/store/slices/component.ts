/*
 * Keeps the settings buttons of the profile, picked by type from a mixed list of configured
 * components.
 */
import {ComponentTypeVariant} from '@app/constants/variants'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ConfigComponent} from '@services/shared/records'

export type GolfComponentState = {profileButtons: ConfigComponent[]}

export const componentSlice = createSlice({
  name: 'component',
  initialState: {profileButtons: []} as GolfComponentState,
  reducers: {
    setComponents(
      state: GolfComponentState,
      {payload}: PayloadAction<{components?: ConfigComponent[]}>,
    ) {
      // Each call replaces the list, so an answer without components, or without a settings
      // button, empties it.
      state.profileButtons = (payload.components ?? []).filter(
        ({type}) => type === ComponentTypeVariant.settingsButton,
      )
    },
  },
})

export const {setComponents} = componentSlice.actions
