/*
 * Fetches a squad contest and sets the store's active league and statistic to the page that
 * pageToShow picks for it. Each new contest object makes a layout effect compare that page with
 * the one in the store and dispatch it where needed. The contest is held back until the first such
 * pass has run, so callers get it together with its page.
 */
import type {QuestionStatus} from '@dfs/enums/questions'
import {batch, store, useAppDispatch} from '@dfs/store'
import type {SquadSection} from '@dfs/store/records'
import {
  selectSquadActiveLeagueIndex,
  selectSquadActiveStatistics,
  selectSquadSelections,
} from '@dfs/store/selectors'
import {
  setActiveLeague,
  setActiveLeagueStatistic,
} from '@dfs/store/slices/squad'
import {useGetSquadPickSelection} from '@dfs/useCases/squad/useGetSquadPickSelection'
import {start} from '@platform/async/start'
import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import {pageToShow} from './pageToShow'

/** The contest, once its page to begin with is known. */
export function useSquadContest({
  contestId,
  questionStatuses,
  link,
}: {
  contestId: string
  questionStatuses?: readonly QuestionStatus[]
  link: {league?: string; statistic?: string}
}) {
  const dispatch = useAppDispatch()
  const {contest, error, fetchPickSelection} = useGetSquadPickSelection({
    contestId,
    questionStatuses,
  })
  const [hasBegun, setHasBegun] = useState(false)

  // The sections of the previous pass, still needed once new ones arrive: an index alone would
  // point at another league if their order changed.
  const shown = useRef<readonly SquadSection[]>(undefined)
  const turnToPage = useEffectEvent(() => {
    const sections = contest?.sections ?? []
    const state = store.getState()
    const leagueIndex = selectSquadActiveLeagueIndex({contestId})(state)
    const statistics = selectSquadActiveStatistics({contestId})(state)
    const last = {leagueIndex, statisticIndex: statistics[leagueIndex] ?? 0}
    const [picked] = Object.values(
      selectSquadSelections({contestId})(state) ?? {},
    )
    const seen = shown.current?.[leagueIndex]
    // A pick comes before the page last seen, and the link counts for the first pass only, so a
    // later fetch doesn't pull the player back to it.
    const page = pageToShow(sections, {
      last,
      onView:
        picked ??
        (seen && {
          league: seen.league,
          statistic: seen.statistics?.[last.statisticIndex]?.statistic,
        }),
      link: hasBegun ? undefined : link,
    })
    shown.current = sections
    const isShown =
      page.leagueIndex === last.leagueIndex &&
      page.statisticIndex === last.statisticIndex
    setHasBegun(true)
    // The first pass dispatches even when the indices match; later ones stop here, so a refetch
    // that stays on the same page writes nothing.
    if (hasBegun && isShown) return
    batch(() => {
      dispatch(setActiveLeague({contestId, leagueIndex: page.leagueIndex}))
      dispatch(setActiveLeagueStatistic({contestId, ...page}))
    })
  })
  // Another page would be seen for a moment otherwise.
  useLayoutEffect(() => {
    if (contest) turnToPage()
  }, [contest])

  return {
    contest: hasBegun ? contest : undefined,
    hasFailed: !!error && !contest,
    reload: () => start(fetchPickSelection()),
  }
}
