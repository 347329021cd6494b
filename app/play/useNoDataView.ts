/*
 * Gathers from the store what noDataText needs to choose its text. Facts that aren't known yet are
 * kept apart from a plain no: UNKNOWN for the royale entry, undefined for the matchup.
 */
import {res} from '@app/constants/res'
import {hasEntered} from '@app/domain/homeCards'
import {type GolfRootState, useRedux} from '@app/store'
import {selectRoyalePlace} from '@app/store/known/entry'
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
import {
  isCurrentLeagueMatchupAndHaveContest,
  selectCurrentContest,
  selectCurrentLeague,
  selectCurrentSubContest,
  selectIsArriving,
} from '@app/store/selectors'
import type {Matchup} from '@services/shared/records'
import {type NoDataText, noDataText} from './noDataText'

function selectHasEntered(
  state: GolfRootState,
  royaleId: string | undefined,
): boolean | Unknown {
  if (!royaleId) return false
  // The cards are asked first because one can confirm a place before the entries have loaded. A
  // card that doesn't confirm it proves nothing, so the entries decide then.
  const cards = state.homeScreen.homeRoyaleControl.royaleCards
  if (cards.some(card => card.groupId === royaleId && hasEntered(card))) {
    return true
  }
  const place = selectRoyalePlace(royaleId)(state)
  return place === UNKNOWN ? place : !!place
}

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
  const {bettingState, lobbyInfo} = contest?.extendedFields ?? {}
  const isArriving = useRedux(selectIsArriving)
  // hasMatchup is true with a matchup, false if there is none for certain, and undefined while
  // that is open. The text is worked out even during arrival, since the hooks among its arguments
  // have to run in each render.
  const text = noDataText({
    hasContest: !!contest,
    bettingState,
    lobbyInfo,
    league,
    isInLeague: useRedux(isCurrentLeagueMatchupAndHaveContest),
    hasMatchup: matchup || !areMatchupsUnknown ? !!matchup : undefined,
    isRoyaleRunning: !!runningId,
    hasRoyaleEntry: useRedux(state => selectHasEntered(state, royaleId)),
  })
  return isArriving ? {isUnknown: true} : text
}
