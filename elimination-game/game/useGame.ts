import {appState} from '@platform/appState'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect, useEffectEvent, useState} from 'react'
import {useGetConfig} from '../config/useGetConfig'
import {hasHostStartTimeElapsed} from '../formats/formatters'
import {useModal} from '../modal/useModal'
import {reserveEntry} from '../operations/reserveEntry'
import type {EliminationContest, EliminationEntry} from '../store/records'
import {res} from '../store/res'
import {setShouldShowEndModal} from '../store/slices/game'
import {store} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {shareGame} from './shareGame'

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
    return keepAsking(() => reserveEntry(contestId))
  }, [contestId, status, entryStatus])
}

/** Leaves with the contest's end, and shows its winners when the host says so. */
export function useGameEnd(
  {contestId, onClosePress, onLogEvent}: GameProps,
  contest: EliminationContest | undefined,
): void {
  const t = useTexts()
  const {urls} = useGetConfig()
  const {toggleWinningContestModal} = useModal()
  const {status, extendedFields} = contest ?? {}
  const isOver = extendedFields?.displayEndOfGameMessaging === true

  const close = useEffectEvent(onClosePress)
  useEffect(() => {
    if (status === res.Status.Closed) close()
  }, [status])

  const showWinners = useEffectEvent(() =>
    toggleWinningContestModal({
      visible: true,
      contestId,
      onPress: () => {
        onLogEvent('mirell_share_tap')
        shareGame(
          t('progressiveElimination.game.winnerShareMessage'),
          urls?.deepLink,
        )
      },
      altOnPress: () => {
        store.dispatch(setShouldShowEndModal({value: false}))
        onClosePress()
      },
    }),
  )
  useEffect(() => {
    if (isOver) showWinners()
  }, [isOver])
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
