import {SquadPrizeTypes} from '@dfs/enums/entries'
import {
  fadeMark,
  hasMoved,
  type MarkedThreshold,
  markMoves,
} from '@dfs/squad/thresholds'
import {useSquadPicks} from '@dfs/squad/useSquadPicks'
import {start} from '@platform/async/start'
import {useTrailing} from '@platform/async/useTrailing'
import {useCallback, useEffect, useRef, useState} from 'react'
import {useSSEListener} from '../signals/useSSEListener'
import {useAskAgain} from '../useAskAgain'
import {useNewestRead} from '../useNewestRead'
import {useConfigService, useContestService} from '../useService'
import {useSquadSelectionQualifiers} from './useSquadSelectionQualifiers'

const BURST_MS = 500
const MARKS_SHOW_FOR_MS = 3000

/** What the squad must reach together for each payout. */
export function useGetSquadEntryThresholds({contestId}: {contestId: string}) {
  const contestService = useContestService()
  const configService = useConfigService()
  const selections = useSquadPicks(contestId)
  const {isValidEntry} = useSquadSelectionQualifiers({contestId})
  const {read, drop, isLoading, error} = useNewestRead()
  const [thresholds, setThresholds] = useState<MarkedThreshold[] | null>(null)
  const [moves, setMoves] = useState(0)
  /** The table that the player saw last; it stays while a new one is on its way. */
  const seen = useRef<MarkedThreshold[]>(undefined)

  const getSquadEntryThresholds = useCallback(async () => {
    const groupId = configService.getValue<string>('defaults.groupId', '')
    let taken: MarkedThreshold[] | undefined
    const {error: failure} = await read(
      async controller => {
        const {thresholdsPerGroup} =
          await contestService.getSquadEntryThresholds({
            contestId,
            groupId,
            prizeType: SquadPrizeTypes.default,
            selections: selections ?? {},
            controller,
          })
        const answer = thresholdsPerGroup[groupId]
        if (!answer) throw new Error('The thresholds lack our group')
        return answer
      },
      answer => {
        taken = seen.current ? markMoves(answer, seen.current) : answer
        seen.current = taken
        setThresholds(taken)
        if (taken.some(hasMoved)) setMoves(count => count + 1)
      },
    )
    if (failure) {
      seen.current = undefined
      setThresholds(null)
      return {error: failure}
    }
    return {thresholds: taken, error: null}
  }, [contestService, configService, read, contestId, selections])

  useEffect(() => {
    setThresholds(null)
    if (!isValidEntry) {
      seen.current = undefined
      return
    }
    start(getSquadEntryThresholds())
    return drop
  }, [isValidEntry, getSquadEntryThresholds, drop])

  useAskAgain(error, getSquadEntryThresholds)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each move shows for its full time
  useEffect(() => {
    const fade = () => setThresholds(shown => shown?.map(fadeMark) ?? null)
    const timer = setTimeout(fade, MARKS_SHOW_FOR_MS)
    return () => clearTimeout(timer)
  }, [moves])

  const reload = useTrailing(BURST_MS, () => {
    if (isValidEntry) return getSquadEntryThresholds()
  })
  useSSEListener('questionUpdated', ({contestId: changed, questionId}) => {
    if (changed === contestId && selections?.[questionId ?? '']) reload()
  })

  return {thresholds, isLoading, error, getSquadEntryThresholds}
}
