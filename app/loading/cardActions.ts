/*
 * Makes actions for a press or a timer: each call starts a session refresh and a read. `subject`
 * has to keep its identity, as a module-level function does, or the action changes at each draw.
 */
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import {useCallback} from 'react'
import {leagueCards} from './cardReloads'
import {refreshExpiredSession} from './refreshExpiredSession'

/** An action that stays the same from draw to draw. */
export const useReload = (subject: () => Subject<unknown>): (() => void) =>
  useCallback(() => {
    start(refreshExpiredSession)
    start(readNow(subject()))
  }, [subject])

export const useFetchLeagues = () => useReload(leagueCards)
