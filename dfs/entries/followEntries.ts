import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import {services} from '@dfs/services'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {makeLatest} from '@platform/async/latest'
import {type EntryNews, followEntry} from './followEntry'
import {
  type EntryUnderWay,
  type SentEntry,
  sentEntries,
  whilePlacing,
} from './sentEntries'
import {takeNote} from './takeNote'
import {tellTwice} from './tellTwice'

/** Days, if need be. */
const MOST_LOOKS = 16

function tellLate(news: EntryNews, {entryFee, told}: SentEntry): void {
  if (news.outcome !== 'accepted') {
    tellError(news.error)
    return
  }
  if (told !== 'booked') {
    showNagAlert({
      type: 'success',
      i18nKey: 'pickSelection.earlierMessage',
      additionalOptions: {entryFee},
      disableModalDismiss: true,
    })
  }
  if (news.isTwice) tellTwice(entryFee)
}

/** The player's own without a known end. */
export async function openEntries(
  isMeant: (sent: SentEntry) => boolean = () => true,
): Promise<EntryUnderWay[]> {
  const read = async () =>
    (await sentEntries.list()).filter(({sent}) => isMeant(sent))
  const seen = await read()
  await Promise.all(seen.map(({sent}) => whilePlacing(sent, async () => {})))
  return read()
}

async function followLate(record: EntryUnderWay, isWanted: () => boolean) {
  const [last = 1000] = pollingPauses(services.configService, 'entries').slice(
    -1,
  )
  const later = Array.from({length: MOST_LOOKS}, (_, n) => last * 2 ** (n + 1))
  const news = await followEntry(record, {pauses: [0, ...later], isWanted})
  if (!news || news.outcome === 'pending') return
  const sent = await takeNote(record, news, {isLate: true})
  if (sent) tellLate(news, sent)
}

const latest = makeLatest()

/**
 * Follows the player's entries to their end, and tells of each. The newest call looks at
 * once and takes over from those before it.
 */
export const followEntries = () =>
  latest(async signal => {
    const records = await openEntries()
    await Promise.all(
      records.map(record => followLate(record, () => !signal.aborted)),
    )
  })
