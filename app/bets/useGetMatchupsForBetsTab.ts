import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useGolfDispatch} from '@app/store'
import {BetsTabMatchupsForGroupAndContest} from '@app/store/documents/matchups'
import {setBetsTabMatchups} from '@app/store/slices/betsTab'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {useRead} from '@platform/reads/useRead'
import type {Matchup} from '@services/shared/records'

type Answer = {allmatchups?: {_id: string; matchups?: Matchup[]}[]}

/** Keeps the league's matchups of the contest for the choice of one. */
export function useGetMatchupsForBetsTab({
  leagueId,
  contestId,
}: {
  leagueId: string
  contestId: string
}) {
  const dispatch = useGolfDispatch()
  const url = useConfig()?.defaults?.urls?.graphql
  return useRead({
    key: url ? ['golf', 'bets matchups', leagueId, contestId] : undefined,
    ask: () =>
      askGraphQL<Answer>(url ?? '', {
        query: BetsTabMatchupsForGroupAndContest,
        operationName: res.Query.GetMatchupsForGroupAndContest,
        variables: {ids: [leagueId], contestIds: [contestId]},
      }),
    take: ({allmatchups = []}) => {
      const matchups = allmatchups.flatMap(group => group.matchups ?? [])
      dispatch(setBetsTabMatchups({groupId: leagueId, matchups}))
    },
  })
}
