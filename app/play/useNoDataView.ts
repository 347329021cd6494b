import {hasEntered} from '@app/domain/homeCards'
import {useRedux, useReduxWith} from '@app/store'
import {
  isCurrentLeagueMatchupAndHaveContest,
  selectCurrentContest,
  selectCurrentLeague,
  selectCurrentSubContest,
  selectIsArriving,
  selectWageringFields,
} from '@app/store/selectors'
import type {Matchup} from '@services/shared/records'
import {type NoDataText, noDataText} from './noDataText'

const selectOwnRoyaleEntry = (royaleId: string | undefined) =>
  selectWageringFields('subContest', undefined, royaleId)

export function useNoDataView({
  matchup,
  areMatchupsUnknown,
}: {
  matchup: Matchup | undefined
  areMatchupsUnknown: boolean
}): NoDataText {
  const contest = useRedux(selectCurrentContest)
  const royaleId = useRedux(selectCurrentSubContest)?._id
  const {entryId} = useReduxWith(selectOwnRoyaleEntry, royaleId)
  // Until the entry is there, the royale that the player has come to may be another one.
  const isOnCard = useRedux(({homeScreen, ui}) =>
    homeScreen.homeRoyaleControl.royaleCards.some(
      card =>
        [royaleId, ui.currentLeagueId].includes(card.groupId) &&
        hasEntered(card),
    ),
  )
  const {bettingState, lobbyInfo} = contest?.extendedFields ?? {}
  const isArriving = useRedux(selectIsArriving)
  const text = noDataText({
    hasContest: !!contest,
    bettingState,
    lobbyInfo,
    league: useRedux(selectCurrentLeague),
    isInLeague: useRedux(isCurrentLeagueMatchupAndHaveContest),
    hasMatchup: matchup || !areMatchupsUnknown ? !!matchup : undefined,
    isRoyaleRunning: !!royaleId,
    hasRoyaleEntry: !!royaleId && (!!entryId || isOnCard),
  })
  return isArriving ? {isUnknown: true} : text
}
