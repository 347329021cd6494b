import {readOwnEntries} from '@app/loading/readOwnEntries'
import type {Selection} from '@services/entries/EntriesService'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfEntry, Pass, Wager} from '@services/shared/records'

/** In milliseconds: so far the clocks of a phone and the server may lie apart. */
const CLOCK_TOLERANCE = 10_000

export const wagerIdsIn = (entries: readonly GolfEntry[]): string[] =>
  entries.flatMap(({scoring}) =>
    Object.values(scoring?.questionScores ?? {}).flatMap(({wagerScores}) =>
      Object.keys(wagerScores ?? {}),
    ),
  )

export type BeforeWager = {
  sentAt: number
  /** The last scoring before it; the next one may already count it. */
  pass: Pass
  /** Of the wagers before it, as far as this phone knew them. */
  wagerIds: readonly string[]
}

type SentWager = BeforeWager & {
  userId: string
  contestId: string
  selection: Selection
  /** Where it counts; the leagues share one entry. */
  royaleId: string | undefined
}

/** Another phone may have placed one on the same choice before. */
const isThatWager = (wager: Wager, {selection, sentAt, wagerIds}: SentWager) =>
  !wagerIds.includes(wager._id) &&
  wager.choiceId === selection.choiceId &&
  wager.amountRisked === selection.amountRisked &&
  !(Date.parse(wager.createdDate ?? '') < sentAt - CLOCK_TOLERANCE)

/** The entry that holds the wager; nothing while the server doesn't show it. */
export async function findWager(
  sent: SentWager,
): Promise<GolfEntry | undefined> {
  const {userId, contestId, royaleId, wagerIds, pass} = sent
  const entries = await readOwnEntries({userId, contestId})
  const holder = entries.find(
    entry =>
      (royaleId
        ? entry.groupIds?.includes(royaleId)
        : entry.type === 'wagering') &&
      wagerIdsIn([entry]).some(id => !wagerIds.includes(id)),
  )
  if (!holder) return
  const groupId = holder.groupIds?.[0] ?? ''
  const {wagers} = await answered(
    managers
      .get('wagerManager')
      .getWagersSincePass({contestId, groupId, userId, pass}),
  )
  if (!wagers) throw new Error('No wagers in the answer')
  return wagers.some(wager => isThatWager(wager, sent)) ? holder : undefined
}
