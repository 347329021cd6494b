import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
import {within} from '@platform/async/within'
import {makeListeners} from '@platform/listeners/makeListeners'
import {secureStore} from '@platform/secureStore'
import {session} from '@platform/session'
import {storage, type TextStore} from '@platform/storage'
import {windows} from '@platform/windows'
import type {Store} from '@reduxjs/toolkit'
import {isRecord, merged} from './merged'
import {restored} from './restorable'

type Slices = Record<string, object>

export type Saved<State> = {
  key: string
  /** Saved as plain text. */
  slices: (keyof State & string)[]
  /** Saved encrypted: tokens belong here. */
  secretSlices: (keyof State & string)[]
}

export type Persistor = {
  isBootstrapped(): boolean
  /** Tells when the saved state is back, and again when a part of it comes late. */
  subscribe(listener: () => void): () => void
  /** Resolves when everything changed so far is saved. */
  flush(): Promise<void>
  /** Deletes what is saved. The store keeps its state and saves later changes. */
  purge(): Promise<void>
}

/** A store that hangs holds up neither the start nor later changes for longer. */
const LONGEST_STEP_MS = 5000

/**
 * Brings the chosen slices of a store back and saves what changes in them. Other windows
 * save theirs in the same place, so only the changes of this one are written.
 * The store's reducer must be `restorable`.
 */
export function persist<State extends object>(
  store: Store<State>,
  {key, slices, secretSlices}: Saved<State>,
): Persistor {
  const earlierKey = `persist:${key}`
  const listeners = makeListeners()
  let isBootstrapped = false

  function pick(names: string[]): Slices {
    const state = store.getState() as Slices
    return Object.fromEntries(names.map(name => [name, state[name]!]))
  }

  /** The slices of one place, which waits for no other. */
  function keep(at: TextStore, names: string[]) {
    const line = `${at === storage ? 'plain' : 'secret'} ${key}`
    /** As this window last read or wrote them. Without it, all of them are new. */
    let known: Slices | undefined = pick(names)
    /** Until then nothing is written: it would replace what nobody has read. */
    let isRead = false
    let isWaiting = false

    const hasChanged = () => {
      const now = pick(names)
      return names.some(name => now[name] !== known?.[name])
    }

    /** An earlier version of the app kept all slices in plain storage. */
    const readEarlier = async (): Promise<Slices> => ({
      ...(await read(storage, earlierKey, names)),
      ...(at !== storage && (await read(storage, key, names))),
    })

    /** Tells whether an earlier version has left something. */
    async function restore(): Promise<boolean> {
      const [earlier, own] = await Promise.all([
        readEarlier(),
        read(at, key, names),
      ])
      if (isRead) return false
      // What was changed while the saved copy was being read is newer.
      const state = merged({...earlier, ...own}, known, pick(names))
      known = {...known, ...own}
      isRead = true
      store.dispatch(restored(state as Slices))
      if (isBootstrapped) listeners.tell()
      return Object.keys(earlier).length > 0
    }

    const alone = (work: () => Promise<void>) =>
      windows.alone(line, () => within(LONGEST_STEP_MS, work()))

    async function write(isDue = hasChanged): Promise<void> {
      isWaiting = false
      if (!isDue()) return
      if (!isRead) throw new Error(`What is saved was never read: ${line}`)
      const before = known
      const now = pick(names)
      const saved = before && merged(await read(at, key, names), before, now)
      await at.setItem(key, JSON.stringify(saved ?? now))
      const wasReplaced = before && !known
      if (!wasReplaced) known = now
      // What took too long may lie over something newer now.
      saveSoon()
    }

    function saveSoon(): void {
      if (!isRead || isWaiting || !hasChanged()) return
      isWaiting = true
      // A slow device's first encryption takes seconds. It goes on, and hasn't failed.
      start(
        windows.alone(line, () => inTime(write(), LONGEST_STEP_MS, undefined)),
      )
    }

    return {
      restore,
      save: (isDue?: () => boolean) => alone(() => write(isDue)),
      saveSoon,
      /** The next time all is written, not only the changes. */
      replace(): void {
        if (isRead) known = undefined
      },
      purge: () =>
        alone(async () => {
          known = pick(names)
          isRead = true
          await at.removeItem(key)
        }),
    }
  }

  const places = [
    ...(slices.length > 0 ? [keep(storage, slices)] : []),
    ...(secretSlices.length > 0 ? [keep(secureStore, secretSlices)] : []),
  ]

  async function restoreAll(): Promise<void> {
    const {signal} = new AbortController()
    const had = await Promise.all(
      places.map(({restore}) =>
        untilAnswered(() => within(LONGEST_STEP_MS, restore()), signal),
      ),
    )
    if (had.some(Boolean)) start(moveEarlier)
  }

  async function moveEarlier(): Promise<void> {
    await Promise.all(places.map(place => place.save(() => true)))
    await storage.removeItem(earlierKey)
  }

  async function open(): Promise<void> {
    await inTime(restoreAll(), LONGEST_STEP_MS, undefined)
    isBootstrapped = true
    listeners.tell()
  }

  const opening = open()
  store.subscribe(() => {
    for (const place of places) place.saveSoon()
  })
  session.onChange(({now, before, why}) => {
    if (!before || before.userId === now?.userId || why === 'elsewhere') return
    // What other windows have saved of the player who leaves goes, too.
    for (const place of places) place.replace()
  })

  return {
    isBootstrapped: () => isBootstrapped,
    subscribe: listeners.add,
    async flush() {
      await opening
      // Settings that can't be written must not keep old tokens on the device.
      const saves = await Promise.allSettled(places.map(place => place.save()))
      for (const save of saves) {
        if (save.status === 'rejected') throw save.reason
      }
    },
    async purge() {
      await opening
      await Promise.all(places.map(place => place.purge()))
    },
  }
}

/** What a phone can't decrypt any more is as good as gone; anything else may come back. */
const textIn = (place: TextStore, key: string): Promise<string | null> =>
  place === secureStore
    ? place.getItem(key).catch(() => null)
    : place.getItem(key)

async function read(
  from: TextStore,
  key: string,
  names: string[],
): Promise<Slices> {
  const text = await textIn(from, key)
  try {
    const record: unknown = JSON.parse(text ?? '{}')
    if (!isRecord(record)) return {}
    return Object.fromEntries(
      Object.entries(record)
        .filter(([name]) => names.includes(name))
        // Each slice was a text of its own once.
        .map(([name, slice]) => [
          name,
          typeof slice === 'string' ? JSON.parse(slice) : slice,
        ])
        .filter(([, slice]) => isRecord(slice)),
    )
  } catch {
    // Unreadable: the slices start anew.
    return {}
  }
}
