import {useConfig} from '@app/config/useConfig'
import {pastContests} from '@app/loading/pastContests'
import {useReduxWith} from '@app/store'
import {selectContestById} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'

/** From the store; one that is over is read when it isn't there. */
export function useContest(contestId: string) {
  const contest = useReduxWith(selectContestById, contestId)
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const {key, ask} = pastContests(graphQlUrl, [contestId])
  const read = useRead({key: contest ? undefined : key, ask, joins: true})
  return {...read, contest}
}
