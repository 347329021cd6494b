import {session} from '@platform/session'
import {hashKey, type Query} from '@tanstack/react-query'
import {readsClient} from './client'

/** Each hears of its own live events, and has its own sense of a return. */
export type Section = 'golf' | 'fantasy' | 'live game'

/** Names what is read, in plain values. */
export type SubjectKey = readonly [Section, ...unknown[]]

export type Subject<Answer> = {
  /** Without one, nothing is read. */
  key: SubjectKey | undefined
  ask: (signal: AbortSignal) => Promise<Answer>
  /** For what a store holds: puts the answer there, where the components read it. */
  take?(answer: Answer): void
  /** In milliseconds, from one try to the next. */
  longestPause?: number
}

/** Each subject belongs to a player. */
export type PlayersKey = readonly [userId: string | null, ...unknown[]]

export const keyFor = (
  userId: string | undefined,
  key: readonly unknown[] = [],
): PlayersKey => [userId ?? null, ...key]

export const isOfPlayer = ([userId]: PlayersKey): boolean =>
  userId === (session.now()?.userId ?? null)

export const queryOf = (key: PlayersKey): Query | undefined =>
  readsClient.getQueryCache().get(hashKey(key))
