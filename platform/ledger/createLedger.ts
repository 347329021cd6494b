import {inTime} from '@platform/async/inTime'
import {within} from '@platform/async/within'
import type {TextStore} from '@platform/storage'
import {makeUUID} from '@platform/uuid'

/** Something that was sent, or is just about to be, and has no known end yet. */
export type UnderWay<Sent> = {
  id: string
  /** Whose it is. */
  userId: string
  kind: string
  /** By the server's clock, in milliseconds. */
  sentAt: number
  /** All that makes it what it is, and how far it got. */
  sent: Sent
}

type Surroundings = {
  /** The same for all windows of the app. */
  place: Pick<TextStore, 'getItem' | 'setItem'>
  windows: {
    /** Work of one name runs in one window at a time. */
    alone<Result>(name: string, work: () => Promise<Result>): Promise<Result>
  }
  /** Who is signed in. */
  player: () => string | undefined
  /** The server's time, in milliseconds. */
  now: () => number
}

const RECORD = 'money under way'
/** Where older versions keep it. Entries read the same there, payments don't. */
const OLDER_RECORD = 'ledger'

/** In milliseconds, for what the device reads or writes. */
const LONGEST_STEP = 3000

type Page = readonly UnderWay<unknown>[]
type Edit = (page: Page) => Page

/** Damaged text counts as none, or nothing could ever be kept again. */
function pageIn(text: string | null): Page {
  try {
    const page: unknown = JSON.parse(text ?? '')
    return Array.isArray(page) ? page : []
  } catch {
    return []
  }
}

/**
 * Holds what moves money from before its request leaves until the server has clearly said how
 * it ended. It outlives a reload, a log-out and the window, and all windows share it.
 */
export function createLedger({place, windows, player, now}: Surroundings) {
  /** As this window saw it last, for a device that can't be read. */
  let known: Page = []
  /** What the device hasn't taken yet. */
  let unsaved: readonly Edit[] = []

  async function read(): Promise<Page> {
    const text = await place.getItem(RECORD)
    if (text !== null) return pageIn(text)
    const older = pageIn(await place.getItem(OLDER_RECORD))
    return older.filter(({kind}) => kind === 'entry')
  }

  /** Nothing while the device can't tell. */
  async function load(): Promise<Page | undefined> {
    try {
      const page = await within(LONGEST_STEP, read())
      return unsaved.reduce((before, edit) => edit(before), page)
    } catch {}
  }

  const save = (page: Page): Promise<boolean> =>
    within(LONGEST_STEP, place.setItem(RECORD, JSON.stringify(page))).then(
      () => true,
      () => false,
    )

  /** Resolves to whether there was something to change. */
  const change = (edit: Edit): Promise<boolean> =>
    windows.alone(RECORD, async () => {
      const page = await load()
      const before = page ?? known
      known = edit(before)
      if (known === before) return false
      // What couldn't be read must not be overwritten.
      const isSaved = !!page && (await save(known))
      unsaved = isSaved ? [] : [...unsaved, edit]
      return true
    })

  /**
   * One for each kind of thing that is sent. What is sent has to survive JSON. Things of one
   * line take turns with each other.
   */
  function book<Sent extends object>(
    kind: string,
    lineOf = ({id}: UnderWay<Sent>): string => id,
  ) {
    /**
     * To be awaited before the request leaves. Resolves to nothing when nobody is signed in.
     * A device that hangs holds nobody up for long.
     */
    async function open(sent: Sent): Promise<UnderWay<Sent> | undefined> {
      const userId = player()
      if (!userId) return
      const entry = {id: makeUUID(), userId, kind, sentAt: now(), sent}
      // A slow device may have written what counts as unsaved.
      const writing = change(page =>
        page.some(({id}) => id === entry.id) ? page : [...page, entry],
      )
      await inTime(writing, LONGEST_STEP, undefined)
      return entry
    }

    /** The signed-in player's, the oldest first, as all windows know them. */
    async function list(): Promise<UnderWay<Sent>[]> {
      const userId = player()
      known = (await load()) ?? known
      return known.filter(
        (entry): entry is UnderWay<Sent> =>
          entry.kind === kind && entry.userId === userId,
      )
    }

    /** Notes how far it got. Resolves to false when it has ended meanwhile. */
    const note = (
      {id}: {id: string},
      progress: Partial<Sent>,
    ): Promise<boolean> =>
      change(page => {
        if (!page.some(entry => entry.id === id)) return page
        return page.map(entry =>
          entry.id === id
            ? {...entry, sent: {...(entry.sent as Sent), ...progress}}
            : entry,
        )
      })

    /**
     * It has ended. Resolves to true for one caller alone in all windows, who tells the
     * player how.
     */
    const close = ({id}: {id: string}): Promise<boolean> =>
      change(page =>
        page.some(entry => entry.id === id)
          ? page.filter(entry => entry.id !== id)
          : page,
      )

    /** Work in a line, such as a request, in one window at a time. */
    const alone = <Result>(
      line: string,
      work: () => Promise<Result>,
    ): Promise<Result> => windows.alone(`${RECORD} ${line}`, work)

    /**
     * Works on it as it stands when its turn comes: whoever had the turn until then may have
     * changed it. Resolves to nothing when it has ended meanwhile.
     */
    const inTurn = <Result>(
      entry: UnderWay<Sent>,
      work: (entry: UnderWay<Sent>) => Promise<Result>,
    ): Promise<Result | undefined> =>
      alone(lineOf(entry), async () => {
        const now = (await list()).find(({id}) => id === entry.id)
        return now && work(now)
      })

    /** The same for all of the player's that are meant. Resolves to what came of them. */
    async function eachInTurn<Result>(
      work: (entry: UnderWay<Sent>) => Promise<Result>,
      isMeant: (sent: Sent) => boolean = () => true,
    ): Promise<Result[]> {
      const meant = (await list()).filter(({sent}) => isMeant(sent))
      const turns = meant.map(entry =>
        inTurn(entry, async now =>
          isMeant(now.sent) ? [await work(now)] : [],
        ),
      )
      return (await Promise.all(turns)).flatMap(results => results ?? [])
    }

    return {open, list, note, close, alone, inTurn, eachInTurn}
  }

  return {book}
}
