/*
 * Asks the back-end for the payout steps of a complete squad and marks for a while which of them
 * moved. The picks are part of the read's key, so another squad is another question, while a live
 * event about a picked player repeats the same one. Each answer then passes through useMarks,
 * which compares it with the table shown before.
 */
import {SquadPrizeTypes} from '@dfs/enums/entries'
import type {SquadThreshold} from '@dfs/services/ContestService'
import {fadeMark, type MarkedThreshold, markMoves} from '@dfs/squad/thresholds'
import {useSquadPicks} from '@dfs/squad/useSquadPicks'
import {useRead} from '@platform/reads/useRead'
import {useEffect, useState} from 'react'
import {useSSEListener} from '../signals/useSSEListener'
import {useConfigService, useContestService} from '../useService'
import {useSquadSelectionQualifiers} from './useSquadSelectionQualifiers'

const MARKS_SHOW_FOR_MS = 3000

/** What the squad must reach together for each payout. */
export function useGetSquadEntryThresholds({contestId}: {contestId: string}) {
  const contestService = useContestService()
  const configService = useConfigService()
  const selections = useSquadPicks(contestId) ?? {}
  const {isValidEntry} = useSquadSelectionQualifiers({contestId})

  const {answer, isReading, error, readNow, readSoon} = useRead({
    key: isValidEntry
      ? ['fantasy', 'thresholds', contestId, selections]
      : undefined,
    ask: async signal => {
      const groupId = configService.getValue<string>('defaults.groupId', '')
      const {thresholdsPerGroup} = await contestService.getSquadEntryThresholds(
        {
          contestId,
          groupId,
          prizeType: SquadPrizeTypes.default,
          selections,
          signal,
        },
      )
      // The answer is sorted by group. If ours is absent, the read fails instead of handing on an
      // undefined table.
      const thresholds = thresholdsPerGroup[groupId]
      if (!thresholds) throw new Error('The thresholds lack our group')
      return thresholds
    },
  })
  useSSEListener('questionUpdated', ({contestId: changed, questionId}) => {
    if (changed === contestId && selections[questionId ?? '']) return readSoon()
  })

  const isKnown = isValidEntry && !error
  return {
    thresholds: useMarks(answer, isKnown),
    isLoading: isReading,
    error,
    getSquadEntryThresholds: readNow,
  }
}

/** Shows for a while how a table differs from the one that the player saw before it. */
function useMarks(
  answer: readonly SquadThreshold[] | undefined,
  isKnown: boolean,
): readonly MarkedThreshold[] | null {
  // Here `of` is the answer as it came, which tells whether a new one has arrived, and `marked` is
  // what is shown.
  const [table, setTable] = useState<{
    of?: typeof answer
    marked?: readonly MarkedThreshold[]
  }>({})
  // State is set while rendering, so React renders again before anything is shown. Both conditions
  // turn false through their own update, which ends the loop. Emptying the table keeps the next
  // squad from being compared with this one.
  if (!isKnown && table.marked) setTable({})
  else if (isKnown && answer && answer !== table.of) {
    // The first table has no predecessor and is compared with itself, so nothing is marked as
    // moved.
    const {marked: seen = answer} = table
    setTable({of: answer, marked: markMoves(answer, seen)})
  }

  // The effect hangs on the answer, not on the marked table: fading makes a new marked table,
  // which would start the timer again and again.
  const {of: marked} = table
  useEffect(() => {
    if (!marked) return
    const fade = () =>
      setTable(shown => ({...shown, marked: shown.marked?.map(fadeMark)}))
    const timer = setTimeout(fade, MARKS_SHOW_FOR_MS)
    return () => clearTimeout(timer)
  }, [marked])

  return (isKnown && answer && table.marked) || null
}
