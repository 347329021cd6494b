/*
 * Reads a contest's limits, fees and payouts from the contests slice. Most selectors take a
 * contest view first and return a function of the state, which finds the record through
 * getContestKey. Where limits differ by prize type, the type comes from the caller or from the
 * player's picks. Fallbacks are shared constants, so a result built from them stays shallowly
 * equal while the state is unchanged.
 */
import {getContestKey} from '@dfs/contests/contestKey'
import {getDefaultPrizeType} from '@dfs/contests/renderTypes'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {weakMapMemoize} from '@reduxjs/toolkit'
import type {FantasyContest} from '../records'
import type {ContestView} from '../slices/pickEm'
import {picksOf} from './picks'
import {NO_FIELDS, NO_ITEMS, type StoreState} from './state'

/**
 * Records are kept by contest id and render type together, like 'c:multiLine' in the tests, so a
 * view with another render type finds nothing. Partial makes callers treat every field as possibly
 * absent.
 */
const contestOf = (
  state: StoreState,
  contest: ContestView,
): Partial<FantasyContest> | undefined =>
  state.contests?.[getContestKey(contest)]

type FeesByPrizeType = NonNullable<FantasyContest['entryFeePerLegPerPrizeType']>

/**
 * Object.keys makes a new array on every call. Cached by the fees object, the same fees give the
 * same array, and the entry can be collected along with them.
 */
const prizeTypesIn = weakMapMemoize(
  (fees: FeesByPrizeType) => Object.keys(fees) as PickEmPrizeTypes[],
)

const prizeTypesOf = (contest: Partial<FantasyContest> | undefined) =>
  contest?.entryFeePerLegPerPrizeType
    ? prizeTypesIn(contest.entryFeePerLegPerPrizeType)
    : NO_ITEMS

export const selectContest = (contest: ContestView) => (state: StoreState) =>
  state.contests?.[getContestKey(contest)]

export const selectContestData =
  (contest: ContestView) => (state: StoreState) =>
    contestOf(state, contest)?.contestData

export const selectWheelsContestData =
  (contest: ContestView) => (state: StoreState) =>
    contestOf(state, contest)?.wheelsData ?? NO_FIELDS

export const selectAvailablePrizeTypes =
  (contest: ContestView) => (state: StoreState) =>
    prizeTypesOf(contestOf(state, contest))

/**
 * A free contest keeps its 0, because `??` replaces just null and undefined; for those the fee is
 * 1.
 */
export const selectPickEmMinEntryFee =
  (contest: ContestView) => (state: StoreState) =>
    contestOf(state, contest)?.minEntryFee ?? 1

export const selectPickEmMinLegs =
  (contest: ContestView) => (state: StoreState) =>
    contestOf(state, contest)?.minLegs

export const selectPickEmPayouts =
  (contest: ContestView) => (state: StoreState) =>
    contestOf(state, contest)?.payoutPerLeg

/**
 * The limit of the prize type wins over the contest's own: with maxLegs 4 and a default limit of 6
 * the answer is 6, without the latter 4. The prize type is the caller's, not the one in the
 * player's picks, and an unknown contest gives undefined.
 */
export const selectPickEmMaxLegs =
  ({
    prizeType = PickEmPrizeTypes.default,
    ...contest
  }: ContestView & {prizeType?: PickEmPrizeTypes}) =>
  (state: StoreState) => {
    const {contestData, maxLegs} = contestOf(state, contest) ?? {}
    return contestData?.maxLegsPerPrizeType?.[prizeType] ?? maxLegs
  }

export const selectWheelsPayoutData =
  (contest: ContestView) => (state: StoreState) => {
    const wheels = contestOf(state, contest)?.payoutPerLegPerPrizeType?.wheels
    // A new object on every call, so compare it by its fields and not by reference.
    return {
      topPrizeMultiplier: wheels?.topPrizeMultiplier,
      topPrizeFrequency: wheels?.topPrizeFrequency,
      totalOutcomes: wheels?.totalOutcomes,
    }
  }

/** The one that the player chose, else the one that the contest starts with. */
const prizeTypeOf = (state: StoreState, contest: ContestView) =>
  picksOf(state, contest)?.prizeType ??
  getDefaultPrizeType(contest.contestRenderType)

/**
 * Everything here follows the prize type in use: the picked one, else the render type's default,
 * which is 'wheels' for a wheels contest even before its record is there. Limits that are not
 * known come out as 0, so a maxLegs of 0 can also mean that nothing has loaded.
 */
export const selectPrizeSpecificProperties =
  (view: ContestView) => (state: StoreState) => {
    const prizeType = prizeTypeOf(state, view)
    const contest = contestOf(state, view)
    return {
      prizeType,
      minLegs: contest?.contestData?.minLegsPerPrizeType?.[prizeType] ?? 0,
      maxLegs: contest?.contestData?.maxLegsPerPrizeType?.[prizeType] ?? 0,
      payoutPerLeg: contest?.payoutPerLegPerPrizeType?.[prizeType] ?? NO_FIELDS,
      entryFeePerLeg:
        contest?.entryFeePerLegPerPrizeType?.[prizeType] ?? NO_FIELDS,
      prizeTypes: prizeTypesOf(contest),
      promotionalMaxEntryFee: contest?.promotionalMaxEntryFee ?? 0,
    }
  }

/**
 * Unlike selectPrizeSpecificProperties, this falls back to 2 and 5 legs. The minimum fee comes
 * from contestData, not from the contest's top level, and stays undefined when absent.
 */
export const selectMultiLinePrizeProperties =
  (view: ContestView) => (state: StoreState) => {
    const prizeType = prizeTypeOf(state, view)
    const contest = contestOf(state, view)
    const {minEntryFee, minLegsPerPrizeType, maxLegsPerPrizeType} =
      contest?.contestData ?? {}
    return {
      prizeType,
      minEntryFee,
      minLegs: minLegsPerPrizeType?.[prizeType] ?? 2,
      maxLegs: maxLegsPerPrizeType?.[prizeType] ?? 5,
      minLegsPerPrizeType: minLegsPerPrizeType ?? NO_FIELDS,
      prizeTypes: prizeTypesOf(contest),
    }
  }
