import {res} from '@app/constants/res'
import {useGraphQL} from '@app/loading/useGraphQL'
import {useGolfDispatch} from '@app/store'
import {BetsTabMatchupsForGroupAndContest} from '@app/store/documents/matchups'
import {setBetsTabMatchupList} from '@app/store/slices/betsTab'
import {start} from '@platform/async/start'
import type {Matchup} from '@services/shared/records'
import {useEffect, useRef} from 'react'

type Answer = {allmatchups?: {_id: string; matchups?: Matchup[] | null}[]}

/** Keeps the league's matchups of the contest for the choice of one. */
export function useGetMatchupsForBetsTab({
  leagueId,
  contestId,
}: {
  leagueId: string
  contestId: string
}) {
  const dispatch = useGolfDispatch()
  const load = useGraphQL<Answer>({
    query: BetsTabMatchupsForGroupAndContest,
    operationName: res.Query.GetMatchupsForGroupAndContest,
    variables: {ids: [leagueId], contestIds: [contestId]},
    enabled: !!leagueId && !!contestId,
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

  const {refetch} = load
  const asked = useRef([leagueId, contestId].join())
  useEffect(() => {
    const wanted = [leagueId, contestId].join()
    if (wanted === asked.current) return
    asked.current = wanted
    start(refetch)
  }, [refetch, leagueId, contestId])
  return load
}
