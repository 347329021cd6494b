/*
 * Keeps the player's unfinished picks, one record for each contest and way to play it, with the
 * prize type and the quote for them. Records are created on demand, so no action needs another one
 * before it. A pick writes three maps that have to stay in step: the choice, the data behind it
 * and the hold on players. Changing picks leaves the quote as it is, so the caller has to dispatch
 * `addPrizeData` or `clearPrizeData` as well.
 */
import {getContestKey} from '@dfs/contests/contestKey'
import {getDefaultPrizeType} from '@dfs/contests/renderTypes'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {SportdataSelections} from '@dfs/enums/questions'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {resetAllStateAction} from '../resetAllState'
import {replaceFields} from './fields'

/** What the picks so far would pay. */
export type PrizeQuote = {
  payouts?: unknown[]
  correlationFactor?: number
  maxMultiple?: number
  /** Of the wheels only. */
  minMultiple?: number
  exceededMaxMultiplier?: boolean
}

/**
 * Everything is optional because a record may begin with any action, for instance `setCurrentTab`
 * before the first pick.
 */
export type PickEmRecord = {
  currentTab?: number
  /** Choice by question. */
  selections?: Record<string, string>
  /** The part of the board that each pick was made from. */
  selectionsData?: Record<string, unknown>
  /** Which question holds each player of a game, or the one promotion. */
  sportDataSelections?: Record<string, string>
  prizeType?: PickEmPrizeTypes
  prizeData?: {[PrizeType in PickEmPrizeTypes]?: PrizeQuote | null}
  /** The answer behind `prizeData`, sent back unchanged with the entry. */
  rawMultipliers?: Record<string, unknown>
  multipliersByChoice?: Record<string, number>
  /** How many picks were taken back without the player having read it. */
  unreadDrops?: number
}

type PickEmState = Record<string, PickEmRecord>

/**
 * These two fields make up the key of a record, so a payload needs both to reach the right one.
 */
export type ContestView = {
  contestId: string
  contestRenderType: ContestRenderTypes
}

type OnContest<Payload = unknown> = PayloadAction<ContestView & Payload>

/** "gameId:playerId": a player may be picked once a game. */
export const getSportDataKey = ({
  gameId,
  playerId,
}: {
  gameId: string
  playerId: string
}) => `${gameId}:${playerId}`

/**
 * Creates the record at the first touch, which means that even removing a pick from an unknown
 * contest leaves a record behind.
 */
function recordOf(state: PickEmState, contest: ContestView): PickEmRecord {
  const key = getContestKey(contest)
  state[key] ??= {}
  return state[key]
}

export const pickEmSlice = createSlice({
  name: 'pickEm',
  initialState: {} as PickEmState,
  reducers: {
    addSelection(
      state,
      {
        payload,
      }: OnContest<{
        questionId: string
        choiceId: string
        selectionData?: unknown
        sportdataKeys?: (string | SportdataSelections)[]
      }>,
    ) {
      const {questionId, choiceId, selectionData, sportdataKeys = []} = payload
      const record = recordOf(state, payload)
      record.sportDataSelections ??= {}
      // A key held by another question is taken over: once q1 and then q2 have picked `g:p`, the
      // map says q2, though the choice of q1 stays.
      for (const key of sportdataKeys) {
        record.sportDataSelections[key] = questionId
      }
      // Fills in the default only where no type is set, so a type that the player chose survives
      // later picks.
      record.prizeType ??= getDefaultPrizeType(payload.contestRenderType)
      // A second choice for the same question overwrites the first, so a question counts once.
      record.selections = {...record.selections, [questionId]: choiceId}
      record.selectionsData = {
        ...record.selectionsData,
        [questionId]: selectionData,
      }
    },
    removeSelection(
      state,
      {payload}: OnContest<{questionId: string; sportdataKeys?: string[]}>,
    ) {
      const {questionId, sportdataKeys = []} = payload
      const record = recordOf(state, payload)
      // The maps are created first so that the deletes below have something to work on, also in a
      // new record.
      record.selections ??= {}
      record.selectionsData ??= {}
      record.sportDataSelections ??= {}
      delete record.selections[questionId]
      delete record.selectionsData[questionId]
      // A key is freed if the question holds it or the caller names it. Without the check of the
      // holder, a caller that passes no keys would leave a player tied to a question that has no
      // choice any more. `Object.entries` gives a separate list, so deleting inside the loop is
      // harmless to the iteration.
      for (const [key, holder] of Object.entries(record.sportDataSelections)) {
        if (holder === questionId || sportdataKeys.includes(key)) {
          delete record.sportDataSelections[key]
        }
      }
    },
    // The entry fee slice handles this action too and drops the amount of the same contest.
    clearPicks(state, {payload}: OnContest<{preserveCurrentTab?: boolean}>) {
      if (!payload.preserveCurrentTab) {
        // Tab and prize type go as well, so the next pick starts from the default type.
        delete state[getContestKey(payload)]
        return
      }
      // Tab and prize type aren't named and therefore stay. The fields given as undefined are
      // deleted from the record.
      replaceFields(recordOf(state, payload), {
        selections: {},
        selectionsData: {},
        sportDataSelections: {},
        prizeData: undefined,
        rawMultipliers: undefined,
        multipliersByChoice: undefined,
        unreadDrops: undefined,
      })
    },
    editPrizeType(state, {payload}: OnContest<{prizeType?: PickEmPrizeTypes}>) {
      // Undefined removes the type, and the next `addSelection` puts the default back.
      replaceFields(recordOf(state, payload), {prizeType: payload.prizeType})
    },
    addChoiceMultipliers(
      state,
      {payload}: OnContest<{multipliers: Record<string, number>}>,
    ) {
      const record = recordOf(state, payload)
      // Merged by choice id: a newer multiplier replaces the old one, and those of other choices
      // stay.
      record.multipliersByChoice = {
        ...record.multipliersByChoice,
        ...payload.multipliers,
      }
    },
    clearChoiceMultipliers(state, {payload}: OnContest<{choiceId: string}>) {
      const {multipliersByChoice} = recordOf(state, payload)
      // A record may have no multipliers yet; then there is nothing to delete.
      delete multipliersByChoice?.[payload.choiceId]
    },
    addPrizeData(
      state,
      {payload}: OnContest<Pick<PickEmRecord, 'prizeData' | 'rawMultipliers'>>,
    ) {
      const {prizeData, rawMultipliers} = payload
      // Both are replaced in one step, so a quote can't stand beside the raw answer to an earlier
      // one. Whichever the payload lacks is removed.
      replaceFields(recordOf(state, payload), {prizeData, rawMultipliers})
    },
    clearPrizeData(state, {payload}: OnContest) {
      replaceFields(recordOf(state, payload), {
        prizeData: undefined,
        rawMultipliers: undefined,
      })
    },
    setUnreadDrops(
      state,
      {payload}: OnContest<Pick<PickEmRecord, 'unreadDrops'>>,
    ) {
      // Sets the count instead of adding to it, so the caller has to pass the total.
      replaceFields(recordOf(state, payload), {
        unreadDrops: payload.unreadDrops,
      })
    },
    setCurrentTab(state, {payload}: OnContest<{tab?: number}>) {
      replaceFields(recordOf(state, payload), {currentTab: payload.tab})
    },
  },
  extraReducers: builder => {
    builder.addCase(resetAllStateAction, () => ({}))
  },
})

export const {
  addSelection,
  removeSelection,
  clearPicks,
  editPrizeType,
  addChoiceMultipliers,
  clearChoiceMultipliers,
  addPrizeData,
  clearPrizeData,
  setUnreadDrops,
  setCurrentTab,
} = pickEmSlice.actions
