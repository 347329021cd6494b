import type {Wager} from '@services/shared/records'
import type {WagerGrouping} from '@services/wagers/WagerService'

/** In the order in which the questions came. */
export type WagersByQuestion = Readonly<
  Record<string, {hasMoreWagers: boolean; wagers: Wager[]}>
>

/** So many wagers stand on a card to which new ones were added. */
const MAX_ON_CARD = 3

/** A wager that is there already gives its place to the newer copy. */
export function withNewer(held: readonly Wager[], newer: readonly Wager[]) {
  const wagers = [...held]
  for (const wager of newer) {
    const place = wagers.findIndex(({_id}) => _id === wager._id)
    wagers.splice(place < 0 ? wagers.length : place, 1, wager)
  }
  return wagers
}

export function addGroupings(
  held: WagersByQuestion,
  groupings: readonly WagerGrouping[] = [],
): WagersByQuestion {
  const all = {...held}
  for (const {questionId, hasMoreWagers = false, topWagers} of groupings) {
    const known = all[questionId]
    all[questionId] = {
      hasMoreWagers: known?.hasMoreWagers ?? hasMoreWagers,
      wagers: withNewer(known?.wagers ?? [], topWagers ?? []),
    }
  }
  return all
}

type Merging = {
  /** Placed since the last scoring; the newest comes last. */
  initWagerData: readonly Wager[]
  wagersByQuestionId: WagersByQuestion
}

/** Puts the new wagers on top of their questions. */
export function mergeWagerData({
  initWagerData,
  wagersByQuestionId,
}: Merging): WagersByQuestion {
  const all = {...wagersByQuestionId}
  for (const wager of initWagerData) {
    const {questionId = ''} = wager
    const {wagers, hasMoreWagers} = all[questionId] ?? {
      wagers: [],
      hasMoreWagers: false,
    }
    if (wagers.some(({_id}) => _id === wager._id)) continue
    all[questionId] = {
      hasMoreWagers: hasMoreWagers || wagers.length >= MAX_ON_CARD,
      wagers: [wager, ...wagers].slice(0, MAX_ON_CARD),
    }
  }
  return all
}

/** All on one question, the newest first, as on its card. */
export const wagersOn = (
  questionId: string,
  {initWagerData, scored}: {initWagerData: readonly Wager[]; scored: Wager[]},
): Wager[] => [
  ...initWagerData
    .filter(wager => wager.questionId === questionId)
    .filter(({_id}) => !scored.some(wager => wager._id === _id))
    .reverse(),
  ...scored,
]

/** Questions with new wagers come first. */
export const getSortedQuestionIds = ({
  initWagerData,
  wagersByQuestionId,
}: Merging): string[] => [
  ...new Set([
    ...initWagerData.map(({questionId = ''}) => questionId),
    ...Object.keys(wagersByQuestionId),
  ]),
]

/** Whose names a royale's list needs; a league's members are known. */
export const getUserIdsForRoyale = ({
  isPeltoRoyale,
  wagersByQuestionId,
}: {
  isPeltoRoyale: boolean
  wagersByQuestionId: WagersByQuestion
}): string[] => {
  if (!isPeltoRoyale) return []
  const wagers = Object.values(wagersByQuestionId).flatMap(
    question => question.wagers,
  )
  return [...new Set(wagers.flatMap(({userId}) => userId ?? []))]
}
