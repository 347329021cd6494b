/*
 * Listens to the clearing actions of the pick and squad slices besides its own setter, so no
 * caller has to drop an amount separately. Setting and forgetting build the key with the same
 * function, which has to stay so for them to meet.
 */
import {getContestKey} from '@dfs/contests/contestKey'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {resetAllStateAction} from '../resetAllState'
import {replaceFields} from './fields'
import {type ContestView, clearPicks} from './pickEm'
import {clearSelections} from './squad'

type EntryFeesState = Record<string, number>

/** What the player means to stake on the picks of each contest, in cents. It goes with them. */
export const entryFeesSlice = createSlice({
  name: 'entryFees',
  initialState: {} as EntryFeesState,
  reducers: {
    setEntryFee(
      state,
      {payload}: PayloadAction<ContestView & {entryFee?: number}>,
    ) {
      // Undefined removes the amount, whereas 0 is stored as one.
      replaceFields(state, {[getContestKey(payload)]: payload.entryFee})
    },
  },
  extraReducers: builder => {
    const forget = (state: EntryFeesState, contest: ContestView) => {
      delete state[getContestKey(contest)]
    }
    // Squad payloads name just the contest, so the render type is added here to reach the right
    // key. For `clearPicks` the `preserveCurrentTab` flag plays no part: the amount goes either
    // way.
    builder
      .addCase(clearPicks, (state, {payload}) => forget(state, payload))
      .addCase(clearSelections, (state, {payload: {contestId}}) =>
        forget(state, {contestId, contestRenderType: ContestRenderTypes.squad}),
      )
      .addCase(resetAllStateAction, () => ({}))
  },
})

export const {setEntryFee} = entryFeesSlice.actions
