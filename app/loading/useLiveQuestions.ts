import {useConfig} from '@app/config/useConfig'
import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {liveQuestions} from './liveQuestions'

/**
 * Loads the current contest's live questions; events tell only of later ones. Whoever joins only
 * wants to know how it goes.
 */
export function useLiveQuestions({joins = false} = {}) {
  const url = useConfig()?.defaults?.urls?.graphql
  const contestId = useRedux(selectCurrentContestId)
  return useRead({...liveQuestions(url, contestId), joins})
}
