import isEqual from 'fast-deep-equal'
import {openEntries} from './followEntries'
import {followEntry, type SubmitEntryResult} from './followEntry'
import type {SentEntry} from './sentEntries'
import {takeNote} from './takeNote'

type Picks = Pick<SentEntry, 'contestId' | 'contestRenderType' | 'selections'>

const areSame = (one: Picks, other: Picks) =>
  one.contestId === other.contestId &&
  one.contestRenderType === other.contestRenderType &&
  isEqual(one.selections, other.selections)

/**
 * Looks for what earlier presses have made of the same picks, as far as the player hasn't read
 * it, and tells it. "unknown": there was such a press, and nobody can say whether it was placed.
 */
export async function findEarlier(
  picks: Picks,
  tell: (result: SubmitEntryResult) => Promise<void>,
): Promise<'none' | 'told' | 'unknown'> {
  let found: 'none' | 'told' | 'unknown' = 'none'
  const earlier = await openEntries(sent => !sent.told && areSame(sent, picks))
  for (const record of earlier) {
    const news = await followEntry(record, {pauses: [0]})
    if (!news) return 'told'
    if (news.outcome === 'pending' && !news.entry) {
      if (found === 'none') found = 'unknown'
      continue
    }
    const isOurs = await takeNote(record, news)
    if (news.outcome === 'gone') {
      // It costs nothing, and the player is placing it again.
      if (isOurs) continue
    } else if (isOurs) await tell(news)
    found = 'told'
  }
  return found
}
