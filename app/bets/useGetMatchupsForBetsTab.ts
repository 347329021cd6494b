/*
 * Asks for a league's matchups in one contest and puts them into the bets tab's part of the store.
 * Callers get the state of the read, not the matchups.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useGolfDispatch, useReduxWith} from '@app/store'
import {BetsTabMatchupsForGroupAndContest} from '@app/store/documents/matchups'
import {selectMatchupsForGroupAndContest} from '@app/store/selectors'
import {setBetsTabMatchups} from '@app/store/slices/betsTab'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {useRead} from '@platform/reads/useRead'
import {createSelector} from '@reduxjs/toolkit'
import type {Matchup} from '@services/shared/records'

type Answer = {allmatchups?: {_id: string; matchups?: Matchup[]}[]}

type Week = {leagueId: string; contestId: string}

/**
 * Reduces the matchups to yes or no, so the key that uses it changes when the first one appears
 * and not with each further one.
 */
const selectHasMatchups = ({leagueId, contestId}: Week) =>
  createSelector(
    [selectMatchupsForGroupAndContest(leagueId, contestId)],
    matchups => matchups.length > 0,
  )

/** Keeps the league's matchups of the contest for the choice of one. */
export function useGetMatchupsForBetsTab({leagueId, contestId}: Week) {
  const dispatch = useGolfDispatch()
  const url = useConfig()?.defaults?.urls?.graphql
  // A season that begins brings them, which an earlier answer can't know.
  const hasMatchups = useReduxWith(selectHasMatchups, {leagueId, contestId})
  // Without an address from the config there is no key.
  return useRead({
    key: url
      ? ['golf', 'bets matchups', leagueId, contestId, hasMatchups]
      : undefined,
    ask: () =>
      askGraphQL<Answer>(url ?? '', {
        query: BetsTabMatchupsForGroupAndContest,
        operationName: res.Query.GetMatchupsForGroupAndContest,
        variables: {ids: [leagueId], contestIds: [contestId]},
      }),
    take: ({allmatchups = []}) => {
      // The answer is a list of groups, each with its own matchups; a group without them adds
      // nothing. Even an empty result is stored.
      const matchups = allmatchups.flatMap(group => group.matchups ?? [])
      dispatch(setBetsTabMatchups({groupId: leagueId, matchups}))
    },
  })
}
