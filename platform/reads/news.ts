import {session} from '@platform/session'

type News<Item> = {moment: number; fields: Partial<Item> | undefined}

/**
 * For records that several reads and live events tell of: their answers may overtake each
 * other. Whatever is newer than an answer's question is laid over the answer.
 */
export function makeNews<Item extends {_id: string}>() {
  const news = new Map<string, News<Item>[]>()
  let moment = 0
  let waiting = 0

  /** What one player is told of a record. */
  const placeOf = (id: string, userId = session.now()?.userId) =>
    `${userId} ${id}`

  function note(place: string, told: News<Item>): void {
    if (waiting > 0) news.set(place, [...(news.get(place) ?? []), told])
  }

  const since = (asked: number, place: string) =>
    (news.get(place) ?? [])
      .filter(told => told.moment > asked)
      .sort((a, b) => a.moment - b.moment)

  return {
    /** An event or the player has changed this of a record; undefined when it has gone. */
    tell(id: string, fields: Partial<Item> | undefined): void {
      moment++
      note(placeOf(id), {moment, fields})
    },

    /** One request. What it brings goes into the store right away. */
    async read(
      ask: (
        /** Something newer than this question has told of the record. */
        hasNews: (id: string) => boolean,
      ) => Promise<readonly Item[]>,
    ): Promise<Item[]> {
      moment++
      const asked = moment
      const userId = session.now()?.userId
      waiting++
      try {
        const records = await ask(id => since(asked, placeOf(id)).length > 0)
        return records.flatMap(record => {
          const place = placeOf(record._id, userId)
          const newer = since(asked, place)
          note(place, {moment: asked, fields: record})
          if (newer.some(({fields}) => !fields)) return []
          return [Object.assign({}, record, ...newer.map(told => told.fields))]
        })
      } finally {
        waiting--
        if (waiting === 0) news.clear()
      }
    },
  }
}
