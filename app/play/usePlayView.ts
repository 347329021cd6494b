/*
 * Keeps the chosen play view together with the betting state it was chosen in, and corrects it
 * during render when either the state or the league type no longer fits.
 */
import {useRedux} from '@app/store'
import {
  selectCurrentContestExtendedFields,
  selectCurrentContestId,
  selectCurrentLeague,
} from '@app/store/selectors'
import {useKept} from '@platform/visit/useKept'
import {useCallback} from 'react'
import {type PlayView, viewForState, viewIn} from './playViews'

/** The menus move within one state of the betting; a new state and a royale reset them. */
export function usePlayView() {
  const contest = useRedux(selectCurrentContestExtendedFields)
  const isKnown = !!useRedux(selectCurrentContestId)
  const leagueType = useRedux(selectCurrentLeague).type
  const [kept, keep] = useKept('golf play view', {
    view: viewForState(contest.bettingState),
    bettingState: contest.bettingState,
  })
  // Without a current contest the kept state stands in, so a passing gap doesn't reset the menus.
  const bettingState = isKnown ? contest.bettingState : kept.bettingState
  const isNewState = kept.bettingState !== bettingState
  const view = isNewState ? viewForState(bettingState) : kept.view
  const playView = viewIn(leagueType, view)
  // Keeping during render settles only if viewIn returns its own result unchanged; otherwise this
  // would hold again each time.
  if (isNewState || playView !== kept.view) {
    keep({view: playView, bettingState})
  }
  const setPlayView = useCallback(
    (view: PlayView) => keep(current => ({...current, view})),
    [keep],
  )
  return {playView, setPlayView, leagueType}
}
