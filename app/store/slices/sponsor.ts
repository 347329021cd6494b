/*
 * Sponsor placements are kept per spot, next to counts of the wagers made since the last reset.
 * Single spots and carousels follow different rules when an answer has gaps, which is why their
 * names are listed apart and `setPlacements` walks both lists. A wager is counted once its entry
 * type gives a side and its view name gives a kind.
 */
import {res} from '@app/constants/res'
import type {BetCounts, BetKind, SponsorPlacement} from '@app/domain/sponsors'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

const singleSpots = ['appHeader', 'profile', 'postPick'] as const
const carousels = ['ondrelCards', 'royaleCards', 'leaguesCards'] as const

type Spots = {[Spot in (typeof singleSpots)[number]]?: SponsorPlacement}
type Carousels = {[Spot in (typeof carousels)[number]]: SponsorPlacement[]}

export type GolfSponsorState = Spots &
  Carousels & {
    /** Since the full-screen advertisement was last closed. */
    betCounts: BetCounts
  }

/** Any of the spots. */
export type SponsorPlacementsAnswer = Spots & Partial<Carousels>

/**
 * A function, so that each reset gets zeros of its own; its keys also supply `KINDS`.
 */
const noBets = (): BetCounts => ({
  royale: {props: 0, winner: 0, matchups: 0},
  group: {props: 0, winner: 0, matchups: 0},
})

const initialState: GolfSponsorState = {
  ondrelCards: [],
  royaleCards: [],
  leaguesCards: [],
  betCounts: noBets(),
}

const {subContest, wagering} = res.Wagering.types

/**
 * A type that isn't listed yields undefined, and `incrementBetCounts` then counts nothing.
 */
const SIDES: Record<string, keyof BetCounts> = {
  [subContest]: 'royale',
  [wagering]: 'group',
}

/**
 * The names are all lower case, as `kindIn` needs: it lowers the view's name before comparing
 * endings, so 'singleRoundProps' gives 'props'.
 */
const KINDS = Object.keys(noBets().group) as BetKind[]

/** The view is named after it: "winner", "singleRoundWinner". */
const kindIn = (playView: string) =>
  KINDS.find(kind => playView.toLowerCase().endsWith(kind))

export const sponsorSlice = createSlice({
  name: 'sponsorSlice',
  initialState,
  reducers: {
    setPlacements(state, {payload}: PayloadAction<SponsorPlacementsAnswer>) {
      for (const spot of singleSpots) {
        // One that came without a placement is empty.
        if (spot in payload) state[spot] = payload[spot]
      }
      for (const spot of carousels) {
        const placements = payload[spot]
        // Unlike a single spot, a carousel isn't emptied by undefined; that takes an empty array.
        if (Array.isArray(placements)) state[spot] = placements
      }
    },
    incrementBetCounts(
      state,
      {payload}: PayloadAction<{playView: string; type: string}>,
    ) {
      const side = SIDES[payload.type]
      const kind = kindIn(payload.playView)
      if (side && kind) state.betCounts[side][kind] += 1
    },
    resetBetCounts(state) {
      state.betCounts = noBets()
    },
    reset: () => initialState,
  },
})

export const {
  setPlacements,
  incrementBetCounts,
  resetBetCounts,
  reset: resetSponsor,
} = sponsorSlice.actions
