import {type PlayersKey, queryOf} from './subject'

/** Reads once more what somebody still looks at or waits for. It never rejects. */
export async function reread(queryKey: PlayersKey): Promise<void> {
  const query = queryOf(queryKey)
  if (query?.getObserversCount()) await query.fetch().catch(() => {})
}
