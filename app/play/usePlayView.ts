import {useRedux} from '@app/store'
import {
  selectCurrentContestExtendedFields,
  selectCurrentLeague,
} from '@app/store/selectors'
import {useCallback, useState} from 'react'
import {type PlayView, viewAfterLeagueChange, viewForState} from './playViews'

/** The menus move within one state of the betting; a new state and some leagues reset them. */
export function usePlayView() {
  const {bettingState} = useRedux(selectCurrentContestExtendedFields)
  const leagueType = useRedux(selectCurrentLeague).type
  const [kept, keep] = useState(() => ({
    view: viewForState(bettingState),
    bettingState,
    leagueType,
  }))
  const isNewState = kept.bettingState !== bettingState
  const before = isNewState ? viewForState(bettingState) : kept.view
  const playView = viewAfterLeagueChange(before, kept.leagueType, leagueType)
  if (isNewState || kept.leagueType !== leagueType) {
    keep({view: playView, bettingState, leagueType})
  }
  const setPlayView = useCallback(
    (view: PlayView) => keep(current => ({...current, view})),
    [],
  )
  return {playView, setPlayView, leagueType}
}
