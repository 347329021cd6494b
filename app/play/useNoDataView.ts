import {res} from '@app/constants/res'
import {hasEntered} from '@app/domain/homeCards'
import {useRedux} from '@app/store'
import {
  isCurrentLeagueMatchupAndHaveContest,
  selectCurrentContest,
  selectCurrentLeague,
  selectCurrentSubContest,
  selectIsArriving,
  selectRoyaleEntry,
} from '@app/store/selectors'
import type {Matchup} from '@services/shared/records'
import {type NoDataText, noDataText} from './noDataText'

export function useNoDataView({
  matchup,
  areMatchupsUnknown,
}: {
  matchup: Matchup | undefined
  areMatchupsUnknown: boolean
}): NoDataText {
  const contest = useRedux(selectCurrentContest)
  const runningId = useRedux(selectCurrentSubContest)?._id
  const league = useRedux(selectCurrentLeague)
  // The royale that the player has come to may be another one.
  const royaleId =
    league.type === res.Groups.Type.SubContest ? league._id : runningId
  const hasRoyaleEntry = useRedux(
    state =>
      !!royaleId &&
      (!!selectRoyaleEntry(state, royaleId) ||
        state.homeScreen.homeRoyaleControl.royaleCards.some(
          card => card.groupId === royaleId && hasEntered(card),
        )),
  )
  const {bettingState, lobbyInfo} = contest?.extendedFields ?? {}
  const isArriving = useRedux(selectIsArriving)
  const text = noDataText({
    hasContest: !!contest,
    bettingState,
    lobbyInfo,
    league,
    isInLeague: useRedux(isCurrentLeagueMatchupAndHaveContest),
    hasMatchup: matchup || !areMatchupsUnknown ? !!matchup : undefined,
    isRoyaleRunning: !!runningId,
    hasRoyaleEntry,
  })
  return isArriving ? {isUnknown: true} : text
}
