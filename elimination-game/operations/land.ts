import {makeNews} from '@platform/reads/news'
import keyBy from 'lodash/keyBy'
import {batch} from '../store/store'

type Known = {_id: string}
type Records<Item> = readonly (Item | undefined)[]

/** An answer on its way into the store. */
export type Landing = {
  records: Records<Known>
  /** Gets the newest that is known of each record; one without an id costs only itself. */
  put(newest: <Item extends Known>(records?: Records<Item>) => Item[]): void
}

/** What live events tell of the game's records holds against older answers. */
export const gameNews = makeNews<Known & {status?: string}>()

/** What belongs together is shown at once: half of it would tell what isn't so. */
export async function land(...reads: Promise<Landing>[]): Promise<void> {
  let landings: Landing[] = []
  const news = await gameNews.read(async () => {
    landings = await Promise.all(reads)
    return landings
      .flatMap(({records}) => records)
      .filter((record): record is Known => !!record?._id)
  })
  const byId = keyBy(news, '_id')
  batch(() => {
    for (const {put} of landings) {
      put(<Item extends Known>(records: Records<Item> = []) =>
        records.flatMap(record => (byId[record?._id ?? ''] as Item) ?? []),
      )
    }
  })
}
