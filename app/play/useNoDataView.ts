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
  isLoading,
}: {
  matchup: Matchup | undefined
  isLoading: boolean
}): NoDataText {
  const contest = useRedux(selectCurrentContest)
  const royaleId = useRedux(selectCurrentSubContest)?._id
  const {entryId} = useReduxWith(selectOwnRoyaleEntry, royaleId)
  const isOnCard = useRedux(({homeScreen}) =>
    homeScreen.homeRoyaleControl.royaleCards.some(
      card => card.groupId === royaleId && hasEntered(card),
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
    hasMatchup: matchup || !isLoading ? !!matchup : undefined,
    isRoyaleRunning: !!royaleId,
    hasRoyaleEntry: !!royaleId && (!!entryId || isOnCard),
  })
  return isArriving ? {isUnknown: true} : text
}
