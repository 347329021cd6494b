import {lookUp} from '@platform/async/lookUp'

/** How something stands that was sent. */
export type Standing<Thing> =
  | {
      is: 'done'
      thing: Thing
      /** A browser may send a request again by itself. Missing while nobody can tell. */
      isTwice?: boolean
    }
  /** Refused, taken back or never done: the money is where it was. */
  | {is: 'undone'; error: Error}
  /** The server has it and hasn't decided. */
  | {is: 'pending'; thing: Thing}
  /** Nobody can say whether the server has it. */
  | {is: 'unknown'}

/** What a player may read of something that they have sent. */
export type News = Standing<unknown>['is'] | 'twice'

/** What the player has read last. */
export type Told = Exclude<News, 'twice'>

/** What the player still has to read. */
export function unread(
  told: Told | undefined,
  standing: Standing<unknown>,
): News[] {
  const {is} = standing
  const isNews = {
    done: told !== 'done',
    undone: told !== 'undone',
    pending: !told || told === 'unknown',
    unknown: !told,
  }
  const news: News[] = isNews[is] ? [is] : []
  // In this order: what comes last lies on top.
  return is === 'done' && standing.isTwice ? [...news, 'twice'] : news
}

export type Found<Thing> = Standing<Thing> & {
  /** Nothing of it can change any more. */
  isOver: boolean
}

/** Looks for what was sent until it has ended. Nothing when nobody wants to know any more. */
export async function find<Thing>({
  look,
  pauses,
  isWanted,
  answer,
  refusal,
}: {
  /** Rejects when nobody can tell. */
  look: () => Promise<Standing<Thing>>
  /** In milliseconds, before each look. */
  pauses: readonly number[]
  isWanted: () => boolean
  /** What the server has made of it, as it says itself. */
  answer?: Thing
  /** The server's no. It may have met the second of two, so it counts only after a look. */
  refusal?: Error
}): Promise<Found<Thing> | undefined> {
  let newest: Standing<Thing> = answer
    ? {is: 'pending', thing: answer}
    : {is: 'unknown'}
  const looked = await lookUp({
    async look() {
      const now = await look()
      if (now.is !== 'unknown') newest = now
      return now.is === 'done' || now.is === 'undone' || undefined
    },
    pauses,
    isWanted,
  })
  if (!isWanted()) return
  // A closure has set it, which the compiler doesn't see.
  const standing = newest as Standing<Thing>
  if (refusal && (standing.is === 'unknown' || standing.is === 'undone')) {
    return {is: 'undone', error: refusal, isOver: looked !== 'unknown'}
  }
  const isOver =
    standing.is === 'undone' ||
    (standing.is === 'done' && standing.isTwice !== undefined)
  return {...standing, isOver}
}

/**
 * Notes what the player is about to read, and resolves to that: to nothing when they know it
 * all, or another window has told them.
 */
export async function noteNews<Sent extends {told?: Told}>(
  book: {
    note(entry: {id: string}, progress: {told: Told}): Promise<boolean>
    close(entry: {id: string}): Promise<boolean>
  },
  entry: {id: string; sent: Sent},
  {isOver, ...standing}: Found<unknown>,
): Promise<News[]> {
  const news = unread(entry.sent.told, standing)
  const isOurs = isOver
    ? await book.close(entry)
    : news.length === 0 || (await book.note(entry, {told: standing.is}))
  return isOurs ? news : []
}
