/*
 * Handles a press on a player: without an access token it opens a modal, a picked player is taken
 * out, and anyone else is added if there is room.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {showNagAlert} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'
import {store} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'
import {
  selectAccessToken,
  selectSquadActiveStatisticProperties,
  selectSquadSelections,
} from '@dfs/store/selectors'
import {addSelection, removeSelection} from '@dfs/store/slices/squad'
import {pulse} from '@platform/haptics'
import {useCallback} from 'react'

/** Puts a player into the squad or takes them out again. */
export function useMakeSquadSelection({
  contestId,
  question,
}: {
  contestId: string
  question: FantasyQuestion
}) {
  const selectChoice = useCallback((): void => {
    // The state is read at the press, not at the render, so two quick presses count each other's
    // picks.
    const state = store.getState()
    if (!selectAccessToken(state)) {
      const screen = NAVIGATION_SCREENS.SQUAD.SQUAD_HTP
      openModalV2({screen, props: {contestId}})
      return
    }
    const picks = selectSquadSelections({contestId})(state) ?? {}
    // This comes before the limit is checked, so that a full squad can still give up a player.
    if (picks[question._id]) {
      pulse('impactLight')
      store.dispatch(removeSelection({contestId, questionId: question._id}))
      return
    }
    const {maxLegs} = selectSquadActiveStatisticProperties({contestId})(state)
    // With a limit of 3, the third player finds two picks and is added; a fourth finds three and
    // is refused.
    if (Object.keys(picks).length >= maxLegs) {
      showNagAlert({
        type: 'error',
        i18nKey: 'pickSelection.errors.maxLegs',
        autoDismiss: true,
      })
      return
    }
    store.dispatch(addSelection({contestId, question}))
    pulse('impactMedium')
  }, [contestId, question])
  return {selectChoice}
}
