import {useRedux} from '@app/store'
import {
  selectCurrentContestExtendedFields,
  selectCurrentContestId,
  selectCurrentLeague,
} from '@app/store/selectors'
import {useKept} from '@platform/visit/useKept'
import {useCallback} from 'react'
import {type PlayView, viewAfterLeagueChange, viewForState} from './playViews'

/** The menus move within one state of the betting; a new state and some leagues reset them. */
export function usePlayView() {
  const contest = useRedux(selectCurrentContestExtendedFields)
  const isKnown = !!useRedux(selectCurrentContestId)
  const leagueType = useRedux(selectCurrentLeague).type
  const [kept, keep] = useKept('golf play view', {
    view: viewForState(contest.bettingState),
    bettingState: contest.bettingState,
    leagueType,
  })
  const bettingState = isKnown ? contest.bettingState : kept.bettingState
  const isNewState = kept.bettingState !== bettingState
  const before = isNewState ? viewForState(bettingState) : kept.view
  const playView = viewAfterLeagueChange(before, kept.leagueType, leagueType)
  if (isNewState || kept.leagueType !== leagueType) {
    keep({view: playView, bettingState, leagueType})
  }
  const setPlayView = useCallback(
    (view: PlayView) => keep(current => ({...current, view})),
    [keep],
  )
  return {playView, setPlayView, leagueType}
}
