/*
 * Turns the picks of a contest into the slots that the tiles render, with or without free places.
 */
import type {FantasyQuestion} from '@dfs/store/records'
import type {SquadSlot} from '../SquadPlayerTile'

const TEXTS = 'squad.pickSelection.bottomBar'

/**
 * `Object.values` follows insertion order, except that keys that look like integers come first in
 * ascending order; the order of the tiles rests on that.
 */
export const filledSlots = (
  contestId: string,
  picks: Readonly<Record<string, FantasyQuestion>> | undefined,
): SquadSlot[] =>
  Object.values(picks ?? {}).map(({_id, playerImage, summaryTitle}) => ({
    contestId,
    playerImage,
    bottomText: summaryTitle,
    questionId: _id,
  }))

/** The players in the order in which they were picked, then the free places. */
export function slotsFor(
  contestId: string,
  picks: Readonly<Record<string, FantasyQuestion>> | undefined,
  maxLegs: number,
): SquadSlot[] {
  const filled = filledSlots(contestId, picks)
  // With `maxLegs` 3 and one pick, index 0 is the player, index 1 the highlighted next place, and
  // index 2 is disabled with `currentLeg` 3. Picks beyond `maxLegs` are left out.
  return Array.from({length: maxLegs}, (_, index): SquadSlot => {
    const isNext = index === filled.length
    return (
      filled[index] ?? {
        contestId,
        highlight: isNext,
        disabled: !isNext,
        bottomText: isNext
          ? {i18nKey: `${TEXTS}.nextSelection`}
          : {
              i18nKey: `${TEXTS}.moreSelections`,
              additionalOptions: {currentLeg: index + 1, maxLegs},
            },
      }
    )
  })
}
