import {makeNews} from './news'

type ById<Item> = Readonly<Record<string, Item>>

/** What a change has made of a record; undefined when it has gone. */
function changeOf<Item extends object>(
  before: Item | undefined,
  now: Item | undefined,
): Partial<Item> | undefined {
  if (!now || !before) return now
  const changed = Object.entries(now).filter(
    ([name, value]) => before[name as keyof Item] !== value,
  )
  return Object.fromEntries(changed) as Partial<Item>
}

/**
 * News of the records in a store: whatever live events and presses have changed there since
 * an answer's question holds against it, and nobody need tell.
 */
export function makeStoreNews<Item extends {_id: string}>(
  stored: () => ById<Item>,
) {
  const news = makeNews<Item>()
  let known: ById<Item> = {}

  /** No answer has landed since the last time, so what differs is news. */
  function hear(): void {
    const now = stored()
    if (now === known) return
    for (const id of Object.keys({...known, ...now})) {
      if (known[id] !== now[id]) news.tell(id, changeOf(known[id], now[id]))
    }
    known = now
  }

  return {
    /** For an event about a record that may not be stored yet. */
    tell: news.tell,

    /** One request, and where its records go. Resolves to them. */
    async read(
      ask: () => Promise<readonly Item[]>,
      take: (records: Item[]) => void,
    ): Promise<Item[]> {
      hear()
      const records = await news.read(async () => {
        const answer = await ask()
        hear()
        return answer
      })
      take(records)
      known = stored()
      return records
    },
  }
}
