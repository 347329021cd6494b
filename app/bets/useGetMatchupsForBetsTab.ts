import {res} from '@app/constants/res'
import {useGraphQL} from '@app/loading/useGraphQL'
import {useGolfDispatch} from '@app/store'
import {BetsTabMatchupsForGroupAndContest} from '@app/store/documents/matchups'
import {setBetsTabMatchupList} from '@app/store/slices/betsTab'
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
  return useGraphQL<Answer>({
    query: BetsTabMatchupsForGroupAndContest,
    operationName: res.Query.GetMatchupsForGroupAndContest,
    variables: {ids: [leagueId], contestIds: [contestId]},
    onComplete({data, errors}) {
      const [group] = data?.allmatchups ?? []
      if (errors?.length || !group) return
      const matchupList = (group.matchups ?? []).map(matchup => ({
        groupId: group._id,
        matchup,
      }))
      dispatch(setBetsTabMatchupList({matchupList}))
    },
  })
}
