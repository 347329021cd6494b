/*
 * Reads what the player has picked in one contest. picksOf finds the picks by contest id and
 * render type, so the same id under another render type has picks of its own. Selections,
 * multipliers and prize data stay undefined before the first pick; the other values have a
 * fallback.
 */
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {ContestView} from '../slices/pickEm'
import {picksOf} from './picks'
import {NO_FIELDS, type StoreState} from './state'

export const selectPickEmSelections =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.selections

export const selectPickEmSelectionsData =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.selectionsData

export const selectPickEmSportDataSelections =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.sportDataSelections ?? NO_FIELDS

export const selectPickEmRawMultipliers =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.rawMultipliers

export const selectPickEmPrizeData =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.prizeData

export const selectPickEmChoiceMultipliers =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.multipliersByChoice

/**
 * Before a pick this is the default type even for a wheels contest, where
 * selectPrizeSpecificProperties answers 'wheels'.
 */
export const selectPickEmPrizeType =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.prizeType ?? PickEmPrizeTypes.default

export const selectPickEmCurrentTab =
  (contest: ContestView) => (state: StoreState) =>
    picksOf(state, contest)?.currentTab ?? 0

/** The picked choice of one question. */
export const selectPickEmQuestionAnswer =
  ({questionId, ...contest}: ContestView & {questionId: string}) =>
  (state: StoreState) =>
    picksOf(state, contest)?.selections?.[questionId]

/**
 * The prize type is split off before the lookup, as it is no part of the view that finds the
 * picks; it then chooses the entry in prizeData.
 */
type OfPrizeType = ContestView & {prizeType: PickEmPrizeTypes}

/**
 * 0 also stands for prize data that isn't there yet.
 */
export const selectMultiLineWheelsMaxMultiplier =
  ({prizeType, ...contest}: OfPrizeType) =>
  (state: StoreState) =>
    picksOf(state, contest)?.prizeData?.[prizeType]?.maxMultiple ?? 0

export const selectMultiLineWheelsMinMultiplier =
  ({prizeType, ...contest}: OfPrizeType) =>
  (state: StoreState) =>
    picksOf(state, contest)?.prizeData?.[prizeType]?.minMultiple ?? 0
