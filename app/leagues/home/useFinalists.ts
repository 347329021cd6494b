/*
 * Takes the last playoff contest of the current league, reads its matchups from the store and has
 * ContestUtils tell the winner from the loser.
 */
import {ContestUtils} from '@app/domain/contests'
import {useRedux, useReduxWith} from '@app/store'
import {
  selectCurrentLeagueId,
  selectLeagueSchedule,
  selectMatchupsForGroupAndContest,
} from '@app/store/selectors'
import keyBy from 'lodash/keyBy'
import {finalOf} from './schedule'

/**
 * Stands outside the hook, so useReduxWith gets the same function in each render.
 */
const selectFinal = ({
  groupId,
  contestId,
}: {
  groupId: string
  contestId: string
}) => selectMatchupsForGroupAndContest(groupId, contestId)

/** Both sides of a league's last matchup, once it is decided. */
export function useFinalists() {
  const groupId = useRedux(selectCurrentLeagueId) ?? ''
  // There may be no schedule or no playoffs yet, while selectFinal takes strings alone.
  const contestId = finalOf(useRedux(selectLeagueSchedule)) ?? ''
  const matchups = useReduxWith(selectFinal, {groupId, contestId})
  const final = {contestId, groupId, matchups: keyBy(matchups, '_id')}
  return {
    winner: ContestUtils.getContestWinner(final),
    loser: ContestUtils.getContestLoser(final),
  }
}
