import type {
  GolfContest,
  GolfEntry,
  GolfQuestion,
  Group,
} from '@services/shared/records'

type News<Item> = {moment: number; fields: Partial<Item>}

/**
 * Answers about the same record may overtake each other, and live events change
 * it while an answer is on its way. Whatever is newer than an answer's question
 * is laid over the answer.
 */
export function newestOf<Item extends {_id: string}>() {
  const news = new Map<string, News<Item>[]>()
  let moment = 0
  let waiting = 0

  function note(id: string, told: News<Item>): void {
    if (waiting > 0) news.set(id, [...(news.get(id) ?? []), told])
  }

  function brought(record: Item, asked: number): Item {
    const newer = (news.get(record._id) ?? [])
      .filter(told => told.moment > asked)
      .sort((a, b) => a.moment - b.moment)
    note(record._id, {moment: asked, fields: record})
    return Object.assign({}, record, ...newer.map(({fields}) => fields))
  }

  return {
    /** A live event has told this of a record. */
    tell(id: string, fields: Partial<Item>): void {
      moment++
      note(id, {moment, fields})
    },

    async read(
      ask: () => Promise<readonly Item[] | undefined>,
    ): Promise<Item[]> {
      moment++
      const asked = moment
      waiting++
      try {
        const records = (await ask()) ?? []
        return records.map(record => brought(record, asked))
      } finally {
        waiting--
        if (waiting === 0) news.clear()
      }
    },
  }
}

export const newestContests = newestOf<GolfContest>()
export const newestQuestions = newestOf<GolfQuestion>()
export const newestLeagues = newestOf<Group>()
/** A wager changes an entry while it is read. */
export const newestEntries = newestOf<GolfEntry>()
