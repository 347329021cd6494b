import {appState} from '@platform/appState'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect, useEffectEvent, useState} from 'react'
import {hasHostStartTimeElapsed} from '../formats/formatters'
import {reserveEntry} from '../operations/getEntry'
import {land} from '../operations/land'
import {LONGEST_PAUSE} from '../operations/readGame'
import type {EliminationContest, EliminationEntry} from '../store/records'
import {res} from '../store/res'

const POLL = 1000

export type GameProps = {
  contestId: string
  userId: string
  /** The host's record of the player. */
  profile: unknown
  /** The host closes the game. */
  onClosePress: () => void
  onLogEvent: (name: string) => void
}

/** Once it has passed, a later start doesn't bring the countdown back. */
export function useHostStart(hostStartTime: string | null | undefined) {
  const [hasHostTimeElapsed, setHasHostTimeElapsed] = useState(false)
  useEffect(() => {
    if (!hostStartTime) return
    const poll = setInterval(() => {
      if (!hasHostStartTimeElapsed(hostStartTime)) return
      setHasHostTimeElapsed(true)
      clearInterval(poll)
    }, POLL)
    return () => clearInterval(poll)
  }, [hostStartTime])
  return hasHostTimeElapsed
}

/** Whoever opens the game before it starts takes part. */
export function useReservation(
  contestId: string,
  status: EliminationContest['status'],
  entryStatus: EliminationEntry['entryStatus'],
): void {
  useEffect(() => {
    const {Reserved, Open} = res.EntryStatus
    if (status !== res.Status.Upcoming) return
    if (entryStatus === Reserved || entryStatus === Open) return
    return keepAsking(() => land(reserveEntry(contestId)), LONGEST_PAUSE)
  }, [contestId, status, entryStatus])
}

/** The host closes the game with its contest. */
export function useClosing(
  {onClosePress}: GameProps,
  status: EliminationContest['status'],
): void {
  const close = useEffectEvent(onClosePress)
  useEffect(() => {
    if (status === res.Status.Closed) close()
  }, [status])
}

/** Tells the host when the player comes and goes. */
export function useAppPhases({onLogEvent}: GameProps): void {
  const log = useEffectEvent(onLogEvent)
  useEffect(() => {
    log('mirell_active')
    return appState.onChange(phase => {
      if (phase === 'active') log('mirell_active')
      if (phase === 'background') log('mirell_background')
    })
  }, [])
}
