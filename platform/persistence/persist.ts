import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {makeListeners} from '@platform/listeners/makeListeners'
import {secureStore} from '@platform/secureStore'
import {storage, type TextStore} from '@platform/storage'
import type {Store} from '@reduxjs/toolkit'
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
  /** Tells when the saved state is back. */
  subscribe(listener: () => void): () => void
  /** Resolves when everything changed so far is saved. */
  flush(): Promise<void>
  /** Deletes what is saved. The store keeps its state and saves later changes. */
  purge(): Promise<void>
}

/** A store that doesn't answer must not keep the app from opening. */
const LONGEST_READ_MS = 5000

const isRecord = (value: unknown): value is object =>
  !!value && typeof value === 'object'

/**
 * Brings the chosen slices of a store back and saves them after each change.
 * The store's reducer must be `restorable`.
 */
export function persist<State extends object>(
  store: Store<State>,
  {key, slices, secretSlices}: Saved<State>,
): Persistor {
  const records = [
    {at: storage, names: slices, saved: pick(slices)},
    {at: secureStore, names: secretSlices, saved: pick(secretSlices)},
  ].filter(record => record.names.length > 0)
  const earlierKey = `persist:${key}`
  const listeners = makeListeners()
  let isBootstrapped = false
  let isSaving = false
  let work = restore()

  function pick(names: string[]): Slices {
    const state = store.getState() as Slices
    return Object.fromEntries(names.map(name => [name, state[name]!]))
  }

  // One thing at a time, so that an older state never lands on a newer one.
  function next(step: () => Promise<void>): Promise<void> {
    const done = work.then(step)
    work = done.catch(() => {})
    return done
  }

  /** An earlier version of the app kept all slices in plain storage. */
  async function readEarlier(): Promise<Slices> {
    const all = [...slices, ...secretSlices]
    return {
      ...(await read(storage, earlierKey, all)),
      ...(await read(storage, key, secretSlices)),
    }
  }

  async function restore(): Promise<void> {
    const reading = Promise.all([
      readEarlier(),
      ...records.map(({at, names}) => read(at, key, names)),
    ])
    const [earlier = {}, ...own] = await inTime(reading, LONGEST_READ_MS, [])
    const found: Slices = Object.assign({}, earlier, ...own)
    const hasEarlier = Object.keys(earlier).length > 0
    const before: Slices = Object.assign({}, ...records.map(r => r.saved))
    const now = pick(Object.keys(found))
    for (const name of Object.keys(found)) {
      // What was written while the saved copy was being read is newer.
      found[name] = {...found[name], ...changes(before[name]!, now[name]!)}
    }
    const isUntouched = records.every(record => !hasChanged(record))
    store.dispatch(restored(found))
    if (isUntouched && !hasEarlier) {
      for (const r of records) r.saved = pick(r.names)
    }
    isBootstrapped = true
    store.subscribe(saveSoon)
    listeners.tell()
    saveSoon()
    if (hasEarlier) start(next(moveEarlier))
  }

  async function moveEarlier(): Promise<void> {
    await save()
    await storage.removeItem(earlierKey)
  }

  function hasChanged({names, saved}: (typeof records)[number]): boolean {
    const state = store.getState() as Slices
    return names.some(name => state[name] !== saved[name])
  }

  function saveSoon(): void {
    if (isSaving || !records.some(hasChanged)) return
    isSaving = true
    start(next(save))
  }

  async function save(): Promise<void> {
    isSaving = false
    // Settings that can't be written must not keep old tokens on the device.
    const writes = await Promise.allSettled(
      records.filter(hasChanged).map(async record => {
        const current = pick(record.names)
        await record.at.setItem(key, JSON.stringify(current))
        record.saved = current
      }),
    )
    for (const write of writes) {
      if (write.status === 'rejected') throw write.reason
    }
  }

  return {
    isBootstrapped: () => isBootstrapped,
    subscribe: listeners.add,
    flush: () => next(save),
    purge: () =>
      next(async () => {
        for (const record of records) {
          record.saved = pick(record.names)
          await record.at.removeItem(key)
        }
      }),
  }
}

async function read(
  from: TextStore,
  key: string,
  names: string[],
): Promise<Slices> {
  try {
    const record: unknown = JSON.parse((await from.getItem(key)) ?? '{}')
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

const changes = (before: object, now: object): object =>
  Object.fromEntries(
    Object.entries(now).filter(
      ([field, value]) => value !== before[field as keyof typeof before],
    ),
  )
