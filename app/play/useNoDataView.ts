import {useGolfSelected, useRedux} from '@app/store'
import {
  isCurrentLeagueMatchupAndHaveContest,
  selectCurrentContest,
  selectCurrentLeague,
  selectCurrentSubContest,
  selectWageringFields,
} from '@app/store/selectors'
import type {Matchup} from '@services/shared/records'
import {type NoDataText, noDataText} from './noDataText'

const selectOwnRoyaleEntry = (royaleId: string | undefined) =>
  selectWageringFields('subContest', undefined, royaleId)

export function useNoDataView({
  matchup,
}: {
  matchup: Matchup | undefined
}): NoDataText {
  const contest = useRedux(selectCurrentContest)
  const royaleId = useRedux(selectCurrentSubContest)?._id
  const {entryId} = useGolfSelected(selectOwnRoyaleEntry, royaleId)
  const {bettingState, lobbyInfo} = contest?.extendedFields ?? {}
  return noDataText({
    hasContest: !!contest,
    bettingState,
    lobbyInfo,
    league: useRedux(selectCurrentLeague),
    isInLeague: useRedux(isCurrentLeagueMatchupAndHaveContest),
    hasMatchup: !!matchup,
    isRoyaleRunning: !!royaleId,
    hasRoyaleEntry: !!royaleId && !!entryId,
  })
}
